using Sound = Kavora.Games.G023.G023_SoundSystem.Sound;

namespace Kavora.Games.G023;

/// <summary>
/// The imp's shows: he burns whole reels, transforms a symbol or throws fireballs. The reels turn on until a show is over, and take its
/// wilds when they stand.
/// </summary>
public sealed class G023_ReelAction(Node screen, SlotTheme theme, G023_GameManager hub, TransformSign sign)
    : Component(new Node(screen, "reel-action").Fill())
{
    private const int AtResult = 2;
    private const int DecoyPasses = 2;
    private const int ManyReels = 3;
    private const float FlameTime = .5f;
    private const float DarkTime = .3f;
    private const float FlightTime = .4f;

    /// <summary>The middle reel never flames for nothing.</summary>
    private static readonly int[] DecoyReels = [0, 1, 3, 4];

    /// <summary>A show runs; no reel lands.</summary>
    public bool bReelAction;

    private Kind _intNowReelActionID = Kind.None;
    private G023_WinSymbolSystem _stage = null!;

    /// <summary>The imp's changes in this spin, kept here because a jackpot that is collected before they are written replaces the record.</summary>
    private IReadOnlyList<Gs.CommonReelAction> _actions = [];

    private enum Kind
    {
        None = -1,
        REEL_WILD_ID = 0,
        TRANSFROM_WILD_ID = 1,
        RANDOM_WILD_ID = 2,
    }

    /// <summary>The show of this spin turns whole reels wild.</summary>
    public bool BurnsReels => _intNowReelActionID == Kind.REEL_WILD_ID;

    /// <summary>The imp whom the player sees: the places of free games have one of their own, which comes first.</summary>
    private Mascot Imp
    {
        get
        {
            var imp = screen.FindAll<Mascot>().First(figure => figure.Node.IsShown);
            imp.Teach(ImpMoves.All);
            return imp;
        }
    }

    private IReadOnlyList<Gs.CommonBuff> Buffs => hub.gameData.commonBuffList_Run?.List ?? [];

    private IEnumerable<Gs.CommonBuffCell> Fireballs =>
        Buffs.Where(buff => buff is { BuffType: not Gs.EnumBuffType.BuffScreen, Cell: not null }).Select(buff => buff.Cell);

    /// <summary>Starts the show that the last reply carries, over these reels.</summary>
    public void Begin(G023_WinSymbolSystem stage)
    {
        _stage = stage;
        IReadOnlyList<Gs.CommonReelAction> told = hub.gameData.extraInfo.ReelActionList?.List ?? [];
        var results = told.Where(IsAtResult).ToList();
        _actions = results.Count == 0 || results.Exists(IsOfThisSpin) ? told : [];
        _intNowReelActionID = _actions switch
        {
            [{ ReelActionReelChange: not null }, ..] => Kind.REEL_WILD_ID,
            [{ ReelActionChange: not null }, ..] => Kind.TRANSFROM_WILD_ID,
            [] when Buffs.Count > 0 => Kind.RANDOM_WILD_ID,
            _ => Kind.None,
        };
        if (_intNowReelActionID != Kind.None)
        {
            Run(ReelActionChangeToWildWait());
        }
    }

    /// <summary>Writes the wilds into the reels that stand, and lets the player see them.</summary>
    public IEnumerator<Wait> ReelActionAtStop()
    {
        var kind = _intNowReelActionID;
        _intNowReelActionID = Kind.None;
        if (kind == Kind.RANDOM_WILD_ID)
        {
            Fireballs.ToList().ForEach(cell => _stage.Change(cell.Point, cell.Symbol, isSeen: false));
        }
        else if (kind == Kind.TRANSFROM_WILD_ID)
        {
            var cells = _actions.Where(IsAtResult).SelectMany(action => action.ReelActionChange?.ActSymbolList ?? []);
            cells.ToList().ForEach(cell => _stage.Change(cell.SymbolLoc, cell.Symbol, isSeen: true));
            Play(Sound.G023_SE_SymbolChangeToWild);
            yield return .8f;
            Imp.Play(ImpMoves.TRANSFORM_WILD_END);
            sign.Rest();
            yield return .2f;
        }
        else if (kind == Kind.REEL_WILD_ID)
        {
            yield return 1;
        }
    }

    private static bool IsAtResult(Gs.CommonReelAction action) => action.ReelActionBase?.Phase == AtResult;

    /// <summary>A server may leave the trick of an earlier spin standing.</summary>
    private bool IsOfThisSpin(Gs.CommonReelAction action) =>
        hub.gameData.currentScreenTable.Shows(action.ReelActionReelChange?.ActSymbolList ?? action.ReelActionChange?.ActSymbolList ?? []);

    private IEnumerator<Wait> ReelActionChangeToWildWait()
    {
        bReelAction = true;
        Play(Sound.G023_SE_DevilBabyLaugh);
        if (_intNowReelActionID == Kind.TRANSFROM_WILD_ID)
        {
            Imp.Play(ImpMoves.TRANSFORM_WILD_START);
            yield return Wait.For(sign.ShowTransformationWildWait(_actions[0].ReelActionChange.FinishBeforeId));
        }
        else
        {
            Imp.Play(BurnsReels ? ImpMoves.REEL_WILD_START : ImpMoves.RANDOM_WILD_START);
            yield return Wait.For(Darken(.5f));
            yield return Wait.For(BurnsReels ? ShowReelWildWait() : ShowRandomWildWait());
            yield return Wait.For(Darken(0));
            Imp.Play(BurnsReels ? ImpMoves.REEL_WILD_END : ImpMoves.RANDOM_WILD_END);
        }

        bReelAction = false;
    }

    private IEnumerator<Wait> Darken(float alpha)
    {
        yield return .5f;
        World.Tweens.Fade(_stage.spDarkReelFace, alpha, DarkTime);
        yield return DarkTime;
    }

    /// <summary>Flames leap over other reels first, then settle on those that turn wild.</summary>
    private IEnumerator<Wait> ShowReelWildWait()
    {
        for (int pass = 0; pass < DecoyPasses; pass++)
        {
            int first = World.Random.Range(0, DecoyReels.Length);
            yield return Swirl([DecoyReels[first], DecoyReels[(first + World.Random.Range(1, DecoyReels.Length)) % DecoyReels.Length]]);
        }

        int[] reels = [.. _actions.SelectMany(action => action.ReelActionReelChange?.ActSymbolList.Take(1) ?? []).Select(cell => cell.SymbolLoc.X)];
        for (int flash = 0; flash < (_actions.Count >= ManyReels ? ManyReels : 1); flash++)
        {
            yield return Swirl(reels);
        }

        Play(Sound.G023_SE_FlameTornado);
        Array.ForEach(reels, reel => _stage.vecReelWild[reel].Burst());
        yield return .2f;
        Array.ForEach(reels, reel => _stage.vecReelWild[reel].Wild.Active = true);
        _stage.Reels.SetResults(hub.gameData.currentScreenTable);
        yield return 1.2f;
        InitReelWildAnimation();
    }

    private Wait Swirl(int[] reels)
    {
        InitReelWildAnimation();
        Array.ForEach(reels, reel => _stage.vecReelWild[reel].Swirl());
        Play(Sound.G023_SE_FlameSwirl);
        return FlameTime;
    }

    private void InitReelWildAnimation() => Array.ForEach(_stage.vecReelWild, reel => reel.Flames.Active = false);

    private IEnumerator<Wait> ShowRandomWildWait()
    {
        foreach (var cell in Fireballs)
        {
            Imp.Play(Mascot.Throw);
            ThrowKit.Throw(Node, theme.Own("fireball"), 150, Imp.Place, _stage.Figures.CellAt(cell.Point.X, cell.Point.Y), FlightTime);
            yield return FlightTime;
            _stage.ShowThrown(cell.Point, cell.Symbol.Id);
            Play(Sound.G023_SE_SymbolChangeToWild);
            yield return .3f;
        }
    }

    private void Play(Sound sound) => hub.soundSystem.Play(sound);
}
