using static Kavora.Games.G038.G038_GameManager;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G038.G038_SoundSystem.Sound;

namespace Kavora.Games.G038;

/// <summary>What happens on landed reels: cash boxes fill them and open, and diamonds fly into the bowl.</summary>
public sealed partial class G038_SlotMainGame : OptionMainGame
{
    private const float fMoveTime = .7f;

    private static readonly int[] JACKPOT_SEGMENT = [6, 7, 9, 12];

    public G038_GameManager g038gm;

    protected override int WildId => SYMBOL_ID_W1;

    protected override float SpinsItselfAfter => Rounds.CurrRound == 0 ? .2f : 1;

    protected override float ScattersStay => 3.5f;

    protected override ResumeRow[] Resumes =>
    [
        new(null, CollectG038MatchJp, null, WithinFree(ResumeMatch)),
        new(GameMatch, null, null, WithinFree(ResumeMatch)),
        new(GameChoose, null, null, ResumeChoice),
        new(GameMega, null, null, ResumeChoice),
        new(GameSuper, null, null, ResumeChoice),
    ];

    protected override void TakeRecord(Gs.ReConnectInfo round) => g038gm.gameData.Take(round.G038ExtraInfo);

    protected override string? TextOn(Gs.ReelSymbol symbol) => symbol.Id == SYMBOL_ID_W1 ? SymbolWords.Wild : null;

    protected override int FocusBegins(int reel)
    {
        g038gm.billionaireManager.ShowBaseBillionaireReadyStart();
        return base.FocusBegins(reel);
    }

    protected override void ReelWaitStopCB(int reel)
    {
        base.ReelWaitStopCB(reel);
        if (Reels.m_iFocusReel != reel + 1 || reel == Reels.Count - 1)
        {
            g038gm.billionaireManager.ShowBaseBillionaireReadyEnd();
        }
    }

    protected override void ScattersWin() => g038gm.billionaireManager.ShowBaseBillionaireLaugh();

    protected override IEnumerator<Wait> ShowLanded()
    {
        if (wins.Pull(SYMBOL_ID_S1, fMoveTime))
        {
            g038gm.soundSystem.Play(Sound.G038_G034_SE_JP_Statistic);
            yield return Wait.While(() => wins.IsPulling);
        }

        if (wins.Find(symbol => symbol == SYMBOL_ID_S1) is [_, ..] boxes)
        {
            wins.Dance(boxes);
            yield return Seconds(1);
            g038gm.soundSystem.Play(Sound.G038_G034_SE_C1_Statistic_Score);
            wins.Reveal(boxes);
            yield return Seconds(.5f);
        }

        g038gm.moneyBowlManager.Collect(wins.Find(symbol => symbol == SYMBOL_ID_W1).ConvertAll(wins.PlaceOf), .2f, .7f, countsEach: false);
    }
}
