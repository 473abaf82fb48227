/*
 * Numbered states from the logo to the game; explicit values keep their numbers when members are
 * reordered.
 */
namespace Kavora.Client;

public enum SCENE_STATE
{
    LOGO = 0,
    CHECK_SERVER = 1,
    LOGIN = 2,
    LOGINING = 3,
    LOAD_BUNDLE_INFO = 4,
    LOBBY_BUNDLE = 5,
    LOBBY_LOADING = 6,
    GAME_LOBBY = 7,
    GAME_BUNDLE_LOADING = 8,
    MAIN_GAME = 9,
}
