/*
 * Carries the picture, caption and description from GetPackageInformation to Show; a null picture
 * hides the image.
 */
namespace Kavora.Client;

/// <summary>One item of a reward package.</summary>
public sealed class PackageInformation(Picture? spriteIcon, string strIcon, string strDescription)
{
    public Picture? spriteIcon { get; } = spriteIcon;

    public string strIcon { get; } = strIcon;

    public string strDescription { get; } = strDescription;
}
