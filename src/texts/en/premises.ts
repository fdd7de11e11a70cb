/*
 * Holds the English wording for the screens about a customer's premises: details, signals,
 * documents, map, areas and the form. It is plain data: constants for inner screens are nested
 * into larger ones until a single exported object carries them all. They are declared from the
 * innermost outwards, because a const cannot be read before its own declaration has run. The
 * Turkish table is imported as a type only, so it sets the required shape at compile time and
 * loads nothing at run time.
 */
import {
  addressType,
  areYouSureSaveChanges,
  dateTimePicker,
  failure,
  lawEnforcementAgency,
  pleaseTryAgainLater,
} from '@/texts/en/common';
import { ScreenPremiseDevices } from '@/texts/en/devices/devices';
import type * as turkish from '@/texts/tr/premises';

/**
 * The failure texts are spread in among the screen's own keys, so order decides any clash: a key
 * in failure would replace one written above it, and would be replaced by one written below it.
 */
const ScreenPremiseSignals = {
  customer: 'Customer',
  place: 'Premise',
  device: 'Device',
  filter: 'Filter',
  clean: 'Clean',
  startDate: 'Start Date',
  finishDate: 'End Date',
  signalType: 'Signal Type',
  ...failure,
  signalTypeFilter: {
    title: 'Signal Type',
    description: 'Select the signal types you want to filter',
    acceptButtonText: 'OK',
  },
  deviceTypeFilter: {
    title: 'Device Type',
    description: 'Select the device types you want to filter',
    acceptButtonText: 'OK',
  },
  signalCategories: { HARDWARE: 'Hardware' },
  signalTypeSelected: 'type selected',
  deviceTypeSelected: 'type selected',
  deviceType: 'Device Type',
  dateTimePicker,
  Error: { title: "Couldn't get signals.", description: 'Drag down to try again.' },
};

/**
 * The three descriptionText parts read as one sentence, in number order: "You can upload", the
 * list of formats, then "files of up to 10MB." The formats and the size are wording only; nothing
 * in this object enforces them, so they have to be kept in step with the check that does.
 */
const ScreenPremiseDocumentAdd = {
  descriptionText0: 'You can upload',
  descriptionText1: 'JPG, PNG, BMP, PDF, DOC(X), XLS(X)',
  descriptionText2: 'files of up to 10MB.',
  takePhoto: 'TAKE PHOTO',
  selectFile: 'CHOOSE FILE',
  chooseDocumentType: 'Choose Document Type',
  documentName: 'Document Name',
  description: 'Description',
  upload: 'UPLOAD',
  cancel: 'CANCEL',
  fileSizeErrorTitle: 'File Size Error',
  fileSizeErrorDescription: 'The file is too large',
  okay: 'OK',
  fileSelectErrorTitle: "Couldn't Choose File",
  fileSelectErrorDescription: 'There was a problem choosing the file, please try again later',
  fileNameErrorTitle: 'Enter Document Name',
  fileNameErrorDescription: 'Document name cannot be empty',
  newFileAddedTitle: 'New File Added',
  newFileAddedDescription: 'The new file was added successfully',
  fileAddErrorTitle: "Couldn't Add File",
  fileAddErrorDescription: 'There was a problem adding the file, please try again later',
};

/**
 * Download and delete each have two labels, upper case under the ButtonText keys and mixed case
 * under the IconButtonText keys, so a change of wording has to be made in both.
 */
const ScreenPremiseDocumentDetails = {
  downloadButtonText: 'DOWNLOAD',
  deleteButtonText: 'DELETE',
  downloadedTitle: 'Downloaded',
  downloadedDescription: 'File downloaded',
  openTheFileButtonText: 'OPEN FILE',
  closeButtonText: 'CLOSE',
  cancelButtonText: 'CANCEL',
  deleteDescription: 'Are you sure you want to delete the document?',
  documentDeletedDescription: 'Document deleted',
  okayButtonText: 'OK',
  downloadIconButtonText: 'Download',
  deleteIconButtonText: 'Delete',
  detailCard: {
    documentName: 'File Name',
    adding: 'Added By',
    type: 'Format',
    size: 'Size',
    createdAt: 'Date Added',
  },
};

const ScreenPremiseDocuments = {
  addNewDocumentButtonText: 'ADD NEW DOCUMENT',
  documentCard: { dateTitle: 'Date Added', addingTitle: 'Added By', sizeTitle: 'Size' },
  error: { firstText: "Couldn't Get Documents", secondText: pleaseTryAgainLater },
  ScreenPremiseDocumentAdd,
  ScreenPremiseDocumentDetails,
};

/**
 * Here addressType and lawEnforcementAgency are the shared values from the common file, whereas
 * ScreenPremiseForm has plain strings under the same two names in its fields. Code written for one
 * shape will not fit the other.
 */
const ScreenPremiseDetails = {
  addressType,
  addressName: 'Address Name',
  lawEnforcementAgency,
  address: 'Address',
  postCode: 'ZIP Code',
  addressDetails: 'Address Detail',
  location: 'LOCATION',
  detail: 'DETAIL',
  ScreenPremiseSignals,
  ScreenPremiseDevices,
  ScreenPremiseDocuments,
};

const ScreenPremiseMap = {
  cancel: 'Cancel',
  continue: 'Continue',
  noResult: 'No Result',
  errors: {
    noMarker: {
      title: 'Select your location.',
      description: 'Select a location on the map to continue.',
      cancel: 'CLOSE',
    },
  },
};

const ScreenPremiseAreas = {
  title: 'Premise Areas',
  description: 'Define the areas according to the physical condition of your place.',
  addPartition: 'ADD AREA',
  area_description:
    "Areas are required for planning the client's premise. The device components of the place should be associated with the areas you specify.",
  pleaseTryAgainLater,
  networkingProcessTitles: { addPremise: 'Add Premise' },
};

/**
 * The securityTypes entry is the same object as lawEnforcementAgency.options, not a copy, so the
 * form and the details screen offer identical names for the choices.
 */
const ScreenPremiseForm = {
  ScreenPremiseEdit: 'EDIT PREMISE',
  operationNotPerformed: 'Operation failed',
  premiseInformationsAdded: 'Premise details saved',
  okay: 'OK',
  newPremiseAdded: 'New Premise Added',
  fillAllFields: 'Check the information you entered, fill in the required fields.',
  editPremise: 'Edit Premise',
  areYouSureSaveChanges,
  yes: 'YES',
  fields: {
    addressType: 'Address Type',
    addressName: 'Address Name',
    lawEnforcementAgency: 'Special Law Enforcement',
    country: 'Country',
    city: 'City',
    district: 'Province',
    neighborhood: 'District',
    postCode: 'ZIP Code',
    detail: 'Address Details',
  },
  securityTypes: lawEnforcementAgency.options,
  saveButton: 'SAVE',
  ScreenPremiseMap,
  ScreenPremiseAreas,
};

/**
 * The annotation makes the compiler compare this object with the Turkish one, so a key missing at
 * any depth is an error. A surplus key is reported only where it is written directly in this
 * literal; one added to a constant such as ScreenPremiseForm passes unnoticed, because its value
 * arrives here through a variable.
 */
export const ScreenCustomerPremises: typeof turkish.ScreenCustomerPremises = {
  addNewPremise: 'ADD NEW PREMISE',
  addNewPremiseErrorTexts: {
    title: 'Reached Premise Limit',
    description:
      'Maximum premise limit exceeded. Please upgrade your customer’s subscription pack to add more premise.',
    cancelButtonText: 'OK',
  },
  ...failure,
  deleteThePremise: 'Delete Premise',
  deleteThePremiseDescription:
    'Descriptions of the premise, devices and payment methods will be deleted, are you sure?',
  premiseDeleted: 'Premise deleted',
  deleteThePremiseUpperCase: 'DELETE PREMISE',
  pleaseTryAgainLater,
  networkingProcessTitles: { deletePremise: 'Delete Premise' },
  ScreenPremiseDetails,
  ScreenPremiseForm,
};
