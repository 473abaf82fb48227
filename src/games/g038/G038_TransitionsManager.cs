using System.Numerics;
using Sound = Kavora.Games.G038.G038_SoundSystem.Sound;

namespace Kavora.Games.G038;

/// <summary>The changes of scene: the tycoon's money leads into the match and his bowl out of it.</summary>
public sealed class G038_TransitionsManager(Node screen, SlotTheme theme, G038_SoundSystem sounds)
{
    private const float Blows = G038_BillionaireManager.SmokesAfter;
    private const float MoneyCovers = 2.5f;
    private const float MoneyClears = 3.12f;

    public SceneCover MatchIn { get; } = new(Money(screen, theme), sounds.Entry(Sound.G038_LSE_JackpotMatch_CutSence), MoneyCovers)
    {
        Cues = [(G038_BillionaireManager.ThrowsAfter, sounds.Entry(Sound.G038_SE_JackpotMatch_ThrowCoins))],
    };

    public SceneCover MatchOut { get; } = SceneCover.Passage(screen, theme, "sky-match", "bowl-3", 2.5f, sounds.Entry(Sound.G038_LSE_JackpotMatch_CutSence));

    /// <summary>A row of puffs that hides a bar from the tycoon's breath until some moment.</summary>
    public static OneShot SmokeOver(ChoiceBar bar, SlotTheme theme, float until)
    {
        var node = bar.Node.Box("smoke", 0, ChoiceBar.Height / 2, 0, 0);
        var tracks = Enumerable.Range(0, 5)
            .SelectMany(puff => Puff(node.Box(NameOf(puff), 60 + 130 * puff, 0, 0, 0), theme, 220, Blows + .3f + .07f * puff, until, until + .6f));
        return new OneShot(node, new Clip("smoke", until + .6f, false, [.. tracks]));
    }

    /// <summary>Banknotes whirl over the screen, and fall away from the board.</summary>
    private static OneShot Money(Node screen, SlotTheme theme)
    {
        const int Across = 6;
        const float Thrown = G038_BillionaireManager.ThrowsAfter;
        var node = new Node(screen, "money").Fill();
        new Image(new Node(node, "sky"), screen.World.Art[theme.Own("sky-match")]) { Hit = true }.Node.Stands(new Place(0, 0, 1280, 720), new Place(-778, 0, 2276, 1280));
        List<Track> tracks = [new("sky", Moves.Alpha, (MoneyCovers - .5f, 0), (MoneyCovers - .1f, 1), (MoneyCovers + .1f, 1), (MoneyClears - .2f, 0))];
        for (int note = 0; note < 10 * Across; note++)
        {
            var (wave, place) = Math.DivRem(note, Across);
            var (along, across) = (40 + 130 * wave + note * 37 % 70, 20 + 125 * place + note * 53 % 60);
            var at = new Node(node, FormattableString.Invariant($"note{note}")).Stands(new Place(along, across, 0, 0), new Place(across, along, 0, 0));
            _ = new FittedImage(new Node(at, "picture") { SizeDelta = new Vector2(150) }, screen.World.Art[theme.Own("banknote")]);
            var (path, comes) = (at.Name + "/picture", Thrown + .05f * wave + .02f * place);
            tracks.Add(new(path, Moves.Scale, (comes, 0), (comes + .35f, 1, Ease.Out), (MoneyClears - .2f, 1), (MoneyClears, 0)));
            tracks.Add(new(path, Moves.X, (comes, -220), (comes + .6f, 0, Ease.Out)));
            tracks.Add(new(path, Moves.Y, (comes, -60), (comes + .5f, 40, Ease.Out), (MoneyClears, -380, Ease.In)));
            tracks.Add(new(path, Moves.Angle, (comes, note * 47 % 360), (MoneyClears, note * 47 % 360 + (note % 2 == 0 ? 200 : -200), Ease.Linear)));
        }

        return new OneShot(node, new Clip("money", MoneyClears, false, [.. tracks]));
    }

    private static string NameOf(int puff) => FormattableString.Invariant($"puff{puff}");

    private static Track[] Puff(Node at, SlotTheme theme, float size, float comes, float goes, float gone)
    {
        _ = new FittedImage(new Node(at, "picture") { SizeDelta = new Vector2(size) }, at.World.Art[theme.Own("smoke")]);
        string picture = at.Name + "/picture";
        return
        [
            new(picture, Moves.Scale, (comes, 0), (comes + .45f, 1, Ease.Out), (gone, 1.25f, Ease.Linear)),
            new(picture, Moves.Angle, (comes, 30), (gone, -15, Ease.Out)),
            new(picture, Moves.Y, (goes, 0), (gone, size / 4, Ease.In)),
            new(picture, Moves.Alpha, (goes, 1), (gone, 0)),
        ];
    }
}
