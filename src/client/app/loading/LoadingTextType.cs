/*
 * Picks the words and the line width for LoadingUI's dot animation.
 */
namespace Kavora.Client;

public enum LoadingTextType
{
    CHECKING_UPDATE = 0,
    LOADING = 1,
}
