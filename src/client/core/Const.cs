/*
 * Shared constants; being const, their values are compiled into the code that uses them.
 */
namespace Kavora.Client;

public static class Const
{
    public const string GAME_MANAGER_NAME = "GameManager";
    public const string VERSION_NAME = "Version";
    public const float ZERO = 0;
}
