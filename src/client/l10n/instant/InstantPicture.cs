namespace Kavora.Client;

internal static class InstantPicture
{
    /// <summary>Languages other than the two keep the picture that is shown.</summary>
    public static Picture? Of(Language language, Picture? english, Picture? chinese) => language switch
    {
        Language.TW => chinese,
        Language.EN => english,
        _ => null,
    };
}
