using static Kavora.Games.G018.G018_GameData;
using Sound = Kavora.Games.G018.G018_SoundSystem.Sound;

namespace Kavora.Games.G018;

/// <summary>What happens on the visible cells: wins, and symbols that turn into buffalos or into wilds that multiply.</summary>
public sealed class G018_WinSymbolSystem : SlotWinSymbols
{
    private const int FirstVisibleFace = 2;
    private const float ChangeTime = .5f;
    private const float FlyTime = .8f;

    private static readonly Clip Glow = new(
        "glow",
        2 * ChangeTime,
        false,
        new Track("", Moves.Scale, (0, .3f), (ChangeTime, 1.2f), (2 * ChangeTime, 1.4f)),
        new Track("", Moves.Alpha, (0, 0), (ChangeTime, 1), (2 * ChangeTime, 0)));

    private readonly G018_GameManager g018gm;
    private readonly OneShot[] listSymbolAnimate;
    private readonly EasingTimer etWaitTime;

    public G018_WinSymbolSystem(Node node, ReelsView view, G018_GameManager hub)
        : base(node, view, hub, 2)
    {
        g018gm = hub;
        etWaitTime = new EasingTimer(new Node(node, "change-timer"));
        var layer = view.NewLayer("changes");
        listSymbolAnimate = [.. Cells.Select(cell => AddGlow(new Node(view.OnCell(layer, cell.Reel, cell.Row), "glow")))];
    }

    /// <summary>Wherever they are seen.</summary>
    public IEnumerator<Wait> ChangeSymbolToBuffalo(params int[] animals) => Change([.. CellsOf(animals).Select(cell => (cell.Reel, cell.Row, Buffalo))]);

    /// <summary>Golden buffalos fly to the board one after another, and each leaves a plain one behind.</summary>
    public IEnumerator<Wait> ShowCoinCollectS1()
    {
        foreach (var cell in CellsOf(GoldBuffalo).ToArray())
        {
            g018gm.soundSystem.Play(Sound.G001_SE_ScatterCollect);
            g018gm.objFreeGameBoard.AddBuffaloNumber(PlaceOf(cell), FlyTime);
            Put(cell.Reel, cell.Row, Buffalo);
            yield return etWaitTime.WaitFor(FlyTime + .1f);
        }
    }

    public IEnumerator<Wait> ShowWild() => Change(
    [
        .. from change in g018gm.gameData.Changes
           where change.BeforeID[0] == Wild
           from wild in change.ActSymbolList
           select (wild.SymbolLoc.X, wild.SymbolLoc.Y, wild.Symbol.Id),
    ]);

    private static OneShot AddGlow(Node node)
    {
        EffectKit.Rays(node, 0, 0, 280);
        node.Picture("kit/sparkle", -80, -80, 160).Blend = Blend.Add;
        return new OneShot(node, Glow);
    }

    private IEnumerator<Wait> Change((int Reel, int Row, int Symbol)[] cells)
    {
        if (cells.Length == 0)
        {
            yield break;
        }

        WinSymbolInit();
        g018gm.soundSystem.Play(Sound.G018_SE_ChangeEffect);
        Array.ForEach(cells, cell => listSymbolAnimate[cell.Reel * G018_SlotMainGame.VisibleRows + cell.Row].Play());
        yield return etWaitTime.WaitFor(ChangeTime);
        Array.ForEach(cells, cell => Put(cell.Reel, cell.Row, cell.Symbol));
        yield return etWaitTime.WaitFor(ChangeTime);
    }

    private void Put(int reel, int row, int symbol)
    {
        var strip = g018gm.reelMgr.m_vecReel[reel];
        strip.SetReelFaceInit([.. strip.m_vecReelFace.Select((face, i) => new Gs.ReelSymbol { Id = i == FirstVisibleFace + row ? symbol : face.m_iReelFaceSymbol })]);
        Figures.PlayOnce(reel, row, SymbolMotions.Land);
    }
}
