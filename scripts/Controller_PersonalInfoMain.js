'use strict';

exports.Controller_PersonalInfoMain = { Instance: { CreateNewAvatarUI: () => {} } };
