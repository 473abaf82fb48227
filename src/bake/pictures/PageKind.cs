namespace Kavora.Bake;

/// <summary>Pictures of one kind share pages, so that a scene loads only what it shows.</summary>
public enum PageKind
{
    /// <summary>Fills the screen; never drawn small, so it has no smaller levels.</summary>
    Screen,

    /// <summary>Whole pictures. Like the next two kinds they have two pixels a unit.</summary>
    Whole,
    Part,

    /// <summary>Bears a word that is another one in Chinese. These pages are baked in both languages.</summary>
    Worded,

    /// <summary>Seen on turning reels, which show nothing else then: so they share a page of their own.</summary>
    Smeared,
}
