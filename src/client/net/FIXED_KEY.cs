namespace Kavora.Client;

/// <summary>Keys of the server's loose settings.</summary>
public enum FIXED_KEY
{
    REWARD_BIG_WIN = 20001,
    JP_GAME_TARGET_RND_MIN = 21001,
    JP_GAME_TARGET_RND_MAX = 21002,
    JP_GAME_GATE_DENOMINATOR = 21003,
    JP_GAME_ADD_FIRST_STAGE = 21004,
}
