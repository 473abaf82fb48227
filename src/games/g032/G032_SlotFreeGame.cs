/*
 * Plays the free games in the cat's scenes and keeps the signs of the wilds in step with the round
 * tag. Pass sets the change of stage between the cat's run out and its run in. BeforeFirstSpin
 * drops the signs in, ReturnToStage puts them up at once, and LeaveStage hides them. In between,
 * the win symbols call ShowWildEffect after a spin to change the signs whose level rises.
 */
using Sound = Kavora.Games.G032.G032_SoundSystem.Sound;

namespace Kavora.Games.G032;

/// <summary>The free games: the cat runs ahead and knocks the signs of the three wilds down.</summary>
public sealed class G032_SlotFreeGame(Node node, FeatureBoards boards, G032_GameManager hub, BuffWilds wilds) : FreeGame(node, boards, "cat")
{
    private const float DropTime = .3f;

    public override AudioSourceCtrl Music => hub.soundSystem.Entry(G032_SoundSystem.Music.G032_BGM_FreeGames);

    protected override float PauseAfterReturn => 0;

    protected override FreeBoardStyles BoardStyles =>
        FreeBoardStyles.Of("cat", hub.soundSystem.Entry(Sound.G032_LSE_FreeGames_Intro), hub.soundSystem.Entry(Sound.G032_LSE_FreeGames_Result));

    private G032_ZuveVeVudazCtrl Cat => hub.zuveVeVudazCtrl;

    /// <summary>
    /// Outside a free spin it is made from null, so each reel reads as level 0 and none rises.
    /// </summary>
    private G032_RoundTag Tag => new(hub.Data.currentGameType == Gs.EnumGameType.GameFree ? hub.Data.roundTag : null);

    /// <summary>The signs over reels that show wilds change with them; the answer tells whether one does.</summary>
    public bool ShowWildEffect(IEnumerable<int> reels)
    {
        var tag = Tag;
        // A reel with several wilds is named several times; Distinct keeps its sign from changing
        // more than once.
        var changing = reels.Distinct().Where(reel => BuffWilds.IsOver(reel) && tag.Rises(reel)).ToList();
        changing.ForEach(reel => Run(wilds.ShowWildEffect(tag, reel)));
        return changing.Count > 0;
    }

    public override void ReturnToStage()
    {
        base.ReturnToStage();
        wilds.DropWild(Tag, bImmediately: true);
    }

    protected override IEnumerator<Wait> Pass(bool isIn, Action change)
    {
        yield return Cat.SetZuveVeVudazAnim_RunOut(bFreeGame: true);
        yield return Wait.For(base.Pass(isIn, () =>
        {
            change();
            Cat.StayOut();
        }));
        // The run in starts either way, but only the way in waits for it to end.
        var runIn = Cat.SetZuveVeVudazAnim_RunIn();
        if (isIn)
        {
            yield return runIn;
        }
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        hub.uiManager.SetGameUI(Gs.EnumGameType.GameFree);
    }

    protected override IEnumerator<Wait> BeforeFirstSpin()
    {
        yield return Cat.SetZuveVeVudazAnim_Drop();
        wilds.DropWild(Tag, bImmediately: false);
        yield return DropTime;
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        wilds.Hide();
        hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
    }
}
