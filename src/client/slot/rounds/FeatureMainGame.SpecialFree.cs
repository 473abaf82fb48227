/*
 * Runs free games in a spin cycle of its own, while the main game still turns, moves and stops the
 * reels and shows results and wins. The cycle serves as its own landing, so reel calls made
 * through IStopTiming come back here and pass on to the game.
 */
namespace Kavora.Client;

/// <summary>Free games of the main reels that stand on the special states.</summary>
public abstract partial class FeatureMainGame
{
    /// <summary>A loop of its own leads through the games; what happens in a spin is still the main game's.</summary>
    private sealed class SpecialFreeSpins(FeatureMainGame game) : SpinCycle(new Node(game.Node, "special-free-spins")), IStopTiming
    {
        public bool IsOver => game.PassWaitStopCB();

        /// <summary>
        /// Read anew at each call, so it changes with the reply: once the server names GameBase
        /// next, this is GameBase too.
        /// </summary>
        protected override Gs.EnumGameType Kind => Data.nextGameType;

        protected override bool GoesOn => game.IsFreeNext;

        protected override float SpinsItselfAfter => game.SpinsItselfAfter;

        void IStopTiming.Spin() => game.TurnReels();

        void IStopTiming.Step() => game.MoveReels();

        void IStopTiming.StopNow() => game.StopReels();

        protected override IStopTiming MakeLanding() => this;

        protected override IEnumerator<Wait> Intro() => game.EnterFreeGames();

        protected override void SpinOffered() => game.PlayMusic();

        protected override IEnumerator<Wait> ShowResult() => game.ShowResult();

        protected override IEnumerator<Wait> ShowWin()
        {
            yield return Wait.For(game.WaitShowWin());
            yield return WinIsShown();
            // Extra games are added after the win has been shown, and only if another free spin
            // follows; with ExtraRound at 3 but no free game next, nothing is added.
            if (GoesOn && game.Rounds.ExtraRound != 0)
            {
                yield return Wait.For(game.AddFreeSpins());
            }
        }

        protected override IEnumerator<Wait> PayOut()
        {
            yield return BeforeTotal;
        }

        protected override IEnumerator<Wait> Collect() => game.Free!.Collect();

        protected override void HandBack()
        {
            Hub.winSymbolSystemBase.WinSymbolInit();
            base.HandBack();
        }
    }
}
