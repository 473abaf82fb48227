using Sound = Kavora.Games.G038.G038_SoundSystem.Sound;

namespace Kavora.Games.G038;

/// <summary>Free, mega and ultra free games. While their first spin turns, cash boxes drop on the reels.</summary>
/// <param name="name">What the sign of their place says.</param>
public sealed class G038_SlotFreeGame(SlotStage stage, G038_SlotMainGame game, FeatureBoards boards, Label name)
    : OptionFreeGame(stage, game, boards, Figure)
{
    private const string Figure = "tycoon-figure";

    private SceneCover? _way;

    protected override G038_GameManager Hub { get; } = game.g038gm;

    /// <summary>All games but the plain free ones.</summary>
    public override bool IsSuper => Hub.gameData.extraInfo.FgCommonInfo is { CurrGame: not Gs.EnumGameType.GameFree };

    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(IsSuper ? G038_SoundSystem.Music.G038_BGM_Ultra_MegaFreeGame : G038_SoundSystem.Music.G038_BGM_FreeGames);

    protected override float TotalComesAfter => .5f;

    protected override float SpinsItselfAfter => FreeCount.CurrRound == 0 ? .2f : 1;

    protected override string Title => Dress switch
    {
        BoardDress.Mega => "g038_mega",
        BoardDress.Super => "g038_ultra",
        _ => "slot_free_games",
    };

    protected override FreeBoardStyles BoardStyles =>
        FreeBoardStyles.Of(Figure, null, Hub.soundSystem.Entry(Dress == BoardDress.Free ? Sound.G038_LSE_FreeGames_Result : Sound.G038_SE_Ultra_MegaFreeGame_Result))
            .As(Dress, Title)
            .Each(style => style with { Symbol = "diamond-0" });

    /// <summary>The step that has followed the choice tells the kind of the games.</summary>
    private BoardDress Dress =>
        WasHit(Gs.EnumGameType.GameWheel) ? BoardDress.Free
        : WasHit(Gs.EnumGameType.GameMega) ? BoardDress.Mega
        : WasHit(Gs.EnumGameType.GameSuper) || IsSuper ? BoardDress.Super
        : BoardDress.Free;

    public override IEnumerator<Wait> AddWilds()
    {
        yield return Wait.While(() => _way?.IsUp == true);
        yield return Wait.For(Hub.wildAddedManager.Drop());
    }

    /// <summary>The tycoon blows his smoke over the choice, and the safe takes the player in. The first spin does not wait for its doors.</summary>
    protected override IEnumerator<Wait> Pass(bool isIn, Action change)
    {
        Hub.soundSystem.Play(Sound.G038_LES_FreeGame_CutSense);
        if (!isIn)
        {
            Hub.billionaireManager.ShowFreeBillionaireSmoke();
            yield return Wait.For(base.Pass(isIn, change));
            yield break;
        }

        Hub.billionaireManager.ShowChooseBillionaireSmoke();
        yield return G038_BillionaireManager.SmokesAfter;
        _way = Hub.Stage.PassageTo(HouseName);
        yield return _way.Show();
        change();
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        name.Says(Title).Node.Parent!.Active = true;
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        name.Node.Parent!.Active = false;
    }

    private bool WasHit(Gs.EnumGameType game) => Data.lastHitGameRec?.ContainsKey((int)game) == true;
}
