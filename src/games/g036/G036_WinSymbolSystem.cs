using static Kavora.Games.G036.G036_GameManager;
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>What happens on the cells: hatchlings, wins, wilds, dragons, and the great dragon that foretells a jackpot.</summary>
public sealed partial class G036_WinSymbolSystem : SlotWinSymbols
{
    private const float ChangeWinTime = 2.1f;
    private const float CoverTime = 1.1f;
    private const float AppearTime = 1.8f;
    private const string Cover = "cover";

    private readonly SlotTheme _theme;
    private readonly Node _tfWinSymSystem;
    private bool _hasPaidJackpot;

    internal G036_WinSymbolSystem(Node node, G036_GameManager hub, SlotTheme theme, Node air) : base(node, hub.cells.View, hub, ChangeWinTime)
    {
        (Hub, _theme, _tfWinSymSystem) = (hub, theme, air);

        // Hatchlings go on moving under all wins.
        (LeftOut, Still) = ([Scatter], [11, 12, 13, 14]);
        theme.Teach(Scatter, new Clip(
            Cover,
            CoverTime,
            false,
            new Track("", Moves.Scale, (0, .3f), (.35f, 1.25f, Ease.Out), (.55f, .95f), (.75f, 1.1f), (CoverTime, 1)),
            new Track("", Moves.Angle, (.35f, 0), (.55f, 9), (.75f, -9), (.95f, 4), (CoverTime, 0))));
        var layers = (Wilds: View.NewLayer("wilds"), Marks: View.NewLayer("marks"));
        layers.Wilds.SiblingIndex = View.Shade.Node.SiblingIndex + 1;
        _listWildObject =
        [
            .. Cells.Select(cell => new G036_WildObjectCtrl(View.OnCell(layers.Marks, cell.Reel, cell.Row), layers.Wilds, air, hub, theme, cell)),
        ];
        _fastDragon = AddFastDragon(air, theme);
    }

    private G036_GameManager Hub { get; }

    private ReelsView View => Hub.cells.View;

    private G036_SoundSystem Sounds => Hub.soundSystem;

    public override void ShowWinLoop()
    {
        base.ShowWinLoop();
        var winning = showWinFace?.Points.Select(point => (point.X, point.Y)).ToHashSet() ?? [];
        Array.ForEach(_listWildObject, wild => wild.IsWinning = winning.Contains(wild.vecPos));
    }

    /// <summary>A column has landed, with its sound; its hatchlings move.</summary>
    public void SpecialStopReelAni(int column)
    {
        var landed = CellsOf(Scatter).FindAll(cell => cell.Reel == column);
        landed.ForEach(cell => Figures.Cheer(cell.Reel, cell.Row));
        if (landed.Count > 0)
        {
            Hub.LandingSound.Special(Sounds.Entry(Sound.G036_G029_SE_C1_Stop));
        }
        else
        {
            Hub.LandingSound.Plain();
        }
    }

    /// <summary>What the cells mean, in every game: a jackpot is collected, the wilds take their places, the lines light up.</summary>
    public IEnumerator<Wait> ShowResult()
    {
        var data = Hub.gameData;
        _hasPaidJackpot = data.HasWonJackpot;
        if (_hasPaidJackpot)
        {
            decimal jackpot = data.decCollectGameWin;
            yield return Wait.For(Hub.panelManager.ShowFastCollect(jackpot, data.JackpotName));

            // The reply may name only what the lines have won.
            data.decWinNum = Math.Max(data.decWinNum, jackpot);
        }

        EndShade();
        SetWildInfo();
        Figures.Stop((reel, row) => !_listWildObject[reel * Rows + row].bIsOpen);
        if (bHaveLinkWild)
        {
            yield return .8f;
        }

        SetWindTableFace();
        if (data.decWinNum > 0 && data.vecWinFacePos.Count > 0)
        {
            ShowWinSymbol();
        }
    }

    /// <summary>Between a jackpot and the count of its spin; a great win waits anyway.</summary>
    public Wait AfterJackpot() => _hasPaidJackpot && Hub.gameData.bigWinType == Gs.EnumBigWinType.BigwinNone ? 1 : 0;

    /// <summary>The hatchlings have won free games; first those below wilds come out.</summary>
    public IEnumerator<Wait> ShowAppearAni()
    {
        WinSymbolInit();
        Darken();
        var covered = _listWildObject.Where(wild => wild.bIsCover).ToList();
        foreach (var wild in covered)
        {
            wild.StandAside();
            wild.Exit_Special();
            Turn(wild.vecPos.Reel, wild.vecPos.Row, Scatter);
            Figures.PlayOnce(wild.vecPos.Reel, wild.vecPos.Row, Cover);
        }

        float waits = covered.Count > 0 ? CoverTime : 0;
        yield return waits;
        Cheer(CellsOf(Scatter));
        yield return AppearTime - waits;
    }

    protected override void HideAll()
    {
        base.HideAll();
        Array.ForEach(_listWildObject, static wild => wild.IsWinning = false);
    }
}
