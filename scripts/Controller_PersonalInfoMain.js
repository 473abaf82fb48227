'use strict';

// No level opens a further avatar, so its announcement is over at once.
exports.Controller_PersonalInfoMain = {
  Instance: { CreateNewAvatarUI: () => GameManager.Instance.GetPersonalSystem().OnCloseNewPersonal() },
};
