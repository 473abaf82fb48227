namespace Kavora.Client;

/// <summary>What the multiplier's bar works for.</summary>
public enum GAME_OBJ_TYPE
{
    VivedadAzuvFree = 0,
    Max = 1,
}
