using static Kavora.Games.G024.G024_GameManager;
using Sound = Kavora.Games.G024.G024_SoundSystem.Sound;

namespace Kavora.Games.G024;

/// <summary>Golden dragons fill their reel, coins fly into the bowl, and lightning turns the clouds. Drums beat on through the wins.</summary>
public sealed class G024_WinSymbolSystem(Node node, ReelsView view, G024_SlotMainGame game) : MatchWinSymbols(node, view, game)
{
    private const float SlideTime = .5f;
    private const float StrikesAfter = .7f;
    private const float SwitchesAfter = .8f;

    /// <summary>The lightning that strikes the clouds. It comes over the bars, so it is made later.</summary>
    [Scene] public OneShot lightning = null!;

    private G024_GameManager Hub { get; } = game.g024gm;

    public override void ShowWinSymbol()
    {
        base.ShowWinSymbol();
        CellsOf(Drum).ForEach(cell => Figures.Play(cell.Reel, cell.Row, SymbolMotions.Hint));
    }

    /// <param name="switchTime">Seconds that the clouds take, if there are any.</param>
    public IEnumerator<Wait> ShowLanded(float switchTime)
    {
        yield return Wait.For(GoldWildMoveAni());
        ShowCoinStopReelAni();
        yield return Wait.For(SwitchSymbol(switchTime));
    }

    public IEnumerator<Wait> GoldWildMoveAni()
    {
        if (Pull(GoldWild, SlideTime))
        {
            Hub.soundSystem.Play(Sound.G024_SE_W1);
            yield return Wait.While(() => IsPulling);
        }
    }

    public void ShowCoinStopReelAni() => Hub.coinBowlControl.Collect(CellsOf(GoldWild, Coin).ConvertAll(MiddleOf), .5f, .6f);

    /// <summary>Clouds burst only in rounds that count free games and tell what the clouds hide.</summary>
    /// <param name="seconds">Of the whole, if there is a cloud.</param>
    public IEnumerator<Wait> SwitchSymbol(float seconds)
    {
        if (Hub.gameData is not { extraInfo.FgCommonInfo: not null, currentScreenScoreTable: not null } || CellsOf(Cloud) is not [_, ..] clouds)
        {
            yield break;
        }

        Hub.soundSystem.Play(Sound.G024_SE_LightningBoom);
        Dance(clouds);
        yield return StrikesAfter;
        lightning.Play();
        yield return SwitchesAfter - StrikesAfter;
        Reveal(clouds);
        yield return seconds - SwitchesAfter;
    }

    protected override bool IsAlive(Gs.SymbolPoint cell) => SymbolAt(cell.X, cell.Y) != Drum;
}
