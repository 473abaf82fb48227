using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G039.G039_SoundSystem.Sound;

namespace Kavora.Games.G039;

/// <summary>The changes of scene: gumballs pour over the screen for free games; mega games and super games announce themselves.</summary>
public sealed class G039_TransitionsManager
{
    private const float Covers = 1;
    private const float Clears = 1.8f;
    private const float BonusCovers = 1.7f;
    private const float BonusClears = 2.6f;
    private const float Ball = 200;
    private const int Across = 6;
    private const int Along = 10;

    private readonly Dictionary<Gs.EnumGameType, SceneCover> _covers;

    internal G039_TransitionsManager(Node screen, SlotTheme theme, G039_SoundSystem sounds)
    {
        var bonus = sounds.Entry(Sound.G039_SE_MegaBonusCutSence);
        _covers = new()
        {
            [GameFree] = new SceneCover(Gumballs(screen, theme), sounds.Entry(Sound.G039_SE_FreeGamesCutSence), Covers),
            [GameMega] = new SceneCover(Named(PassageKit.Passage(screen, theme, "sky-mega", "mega-cup", BonusClears, Plot.March), "g039_mega"), bonus, BonusCovers),
            [GameSuperfree] = new SceneCover(Named(PassageKit.Passage(screen, theme, "sky-super", "super-cake", BonusClears), "g039_super"), bonus, BonusCovers),
        };
    }

    /// <summary>Covers the screen in the look of these games, changes what is behind, and ends when it is seen again.</summary>
    public IEnumerator<Wait> Show(Gs.EnumGameType game, Action change) => _covers[game].Play(change);

    private static OneShot Named(OneShot passage, string name)
    {
        var sign = new Node(passage.Node, "sign").Stands(new Place(640, 90, 0, 0), new Place(360, 190, 0, 0));
        PanelKit.Ribbon(sign, "", -330, -62, 660, new Place(-330, -62, 660, 124)).Says(name);
        return passage;
    }

    /// <summary>They fall in from above until nothing else is seen, and through the floor again.</summary>
    private static OneShot Gumballs(Node screen, SlotTheme theme)
    {
        var node = new Node(screen, "gumballs").Fill();
        new Image(new Node(node, "sky"), screen.World.Art[theme.Own("sky-free")]) { Hit = true }.Node.Stands(new Place(0, 0, 1280, 720), new Place(-778, 0, 2276, 1280));
        List<Track> tracks = [new("sky", Moves.Alpha, (Covers - .35f, 0), (Covers - .05f, 1), (Covers + .1f, 1), (Covers + .35f, 0))];
        for (int ball = 0; ball < Across * Along; ball++)
        {
            var (row, column) = Math.DivRem(ball, Along);
            var (along, across) = (140 * column + row % 2 * 70, 140 * row + 20);
            var place = new Node(node, FormattableString.Invariant($"ball{ball}")).Stands(new Place(along, across, 0, 0), new Place(across, along, 0, 0));
            var picture = place.Picture(theme.Own("gumball"), -Ball / 2, -Ball / 2, Ball);
            picture.Color = Color.Hex(BingoBoards.Balls[ball * 7 % BingoBoards.Balls.Length]);
            float late = .05f * (Across - row) + ball * 37 % 11 * .012f;
            tracks.Add(new(place.Name + "/gumball", Moves.Y, (late, 1500), (late + .45f, 0, Ease.In), (late + .53f, 26, Ease.Out), (late + .6f, 0, Ease.In), (Covers + .1f + late * .6f, 0), (Clears, -1500, Ease.In)));
        }

        return new OneShot(node, new Clip("gumballs", Clears, false, [.. tracks]));
    }
}
