using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>What the landed reels mean: jackpots, pigs that break, coins for the meter, winning symbols.</summary>
public sealed partial class G001_SlotMainGame
{
    /// <summary>Shows on a badge what a pig carries, and gives its coins.</summary>
    public static decimal CheckPigSymExtraInfo(G001_PigAni badge, string sExtraInfo)
    {
        var pig = SymbolInfo.Read(sExtraInfo);
        if (sExtraInfo.Length > 0)
        {
            badge.ShowPigAni(pig.BonusCoins, pig.FGExtra);
        }

        return pig.BonusCoins;
    }

    /// <summary>Short coins for a symbol; fake ones are drawn anew each time.</summary>
    public string CheckCoinNumShow(decimal amount, bool bFake) =>
        GameTool.ShortCoins(bFake ? amount * (decimal)World.Random.Pick(g001_GameManager.vecFakeCoinMulti) : amount);

    protected override IEnumerator<Wait> BeforeWins()
    {
        if (Data.HasToCollect(Gs.EnumCollectGameType.CollectPelloranFastjp))
        {
            yield return Wait.For(CollectJackpot());
        }

        yield return Wait.For(g001_GameManager.bInFreeGame ? BreakPigs() : base.BeforeWins());
    }

    protected override IEnumerator<Wait> WaitShowWin()
    {
        yield return Wait.For(base.WaitShowWin());
        g001_GameManager.wheelBonus.bShowWheelBonusWin = false;
    }

    /// <summary>Pigs land with their own motion and sound; after a stop all of them together, with the last main reel.</summary>
    protected override void ReelWaitStopCB(int reel)
    {
        var wins = g001_GameManager.winSymbolAniSystem;
        bool isJackpotReel = reel == MainReels;
        if (isJackpotReel)
        {
            wins.CloseJackpotFocusFrame();
        }
        else
        {
            wins.CloseFocusFrame(reel);
        }

        int stopped = g001_GameManager.reelMgr.iStopFinishReel;
        bool hasPigs = bStopClicked
            ? reel == MainReels - 1 && LandPigs(stopped, MainReels - 1)
            : !isJackpotReel && reel < stopped - 1 && LandPigs(reel, reel);
        bool isPigHeard = hasPigs && !g001_GameManager.bInFreeGame;
        if (isPigHeard)
        {
            Sounds.PigLanded(reel);
        }

        // The reels that a press has stopped land together, and sound as one beside their pigs.
        if (bStopClicked && reel >= stopped ? reel == Math.Max(stopped, MainReels - 1) : !isPigHeard)
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    /// <summary>A pig in the base game carries its coins as a text; tape symbols seem to carry some.</summary>
    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int faceNumber)
    {
        if (face.m_txtShowString is not { Destroyed: false } text)
        {
            return;
        }

        if (symbol.Id != Pig || g001_GameManager.bInFreeGame || g001_GameManager.bInSuperFreeGame)
        {
            text.Text = "";
            return;
        }

        var pig = SymbolInfo.Read(symbol.ExtraInfo);
        bool isTold = pig.Text(nameof(pig.BonusCoins)).Length > 0;
        text.Text = CheckCoinNumShow(isTold ? pig.BonusCoins : Hub.PlayedBet, !isTold);
    }

    private bool LandPigs(int from, int to)
    {
        bool any = false;
        for (int reel = from; reel <= to; reel++)
        {
            for (int row = 0; row < Rows; row++)
            {
                if (WinSymbols.SymbolAt(reel, row) == Pig)
                {
                    any = true;
                    StopSymbolPlay(reel, row);
                }
            }
        }

        return any;
    }

    private void StopSymbolPlay(int reel, int row)
    {
        if (!g001_GameManager.bInFreeGame)
        {
            WinSymbols.Land(reel, row);
            return;
        }

        var pigs = g001_GameManager.winSymbolAniSystem.Pigs;
        var figure = pigs.objStopSymbol[pigs.PlaceOf(reel, row)];
        var store = g001_GameManager.spriteStore;
        figure.Take(store.pigSymbolSkeletonData, store.pigSymbolAnimatorController);
        figure.PlayOnce(SymbolMotions.Land);
    }

    /// <summary>The jackpot is collected before anything else of the spin is shown.</summary>
    private IEnumerator<Wait> CollectJackpot()
    {
        decimal win = Data.decCollectGameWin;
        string jackpot = Data.extraInfo.FastjpWinSymbol;
        var panels = g001_GameManager.panelManager;
        int level = JackpotNames.IndexOf(jackpot);
        var wins = g001_GameManager.winSymbolAniSystem;
        if (level >= 0)
        {
            wins.sprFlashWinMoneySym.Picture = g001_GameManager.spriteStore.vecSpFlashJpWinSymName[level];
            wins.sprFlashWinSymName.Text = jackpot;
        }

        wins.ShowFlashJpWinSymFaceAni();
        yield return 1;
        panels.spaniFlashTrans.Play(jackpot);
        Sounds.Play(Sound.SE_Pelloran_JackpotFire);
        yield return .35f;
        yield return Wait.For(panels.Jackpot.Dress(jackpot).Collect(win));
        g001_GameManager.barTopGame.AddUserMoneyAnimation(win, 1);
        yield return .5f;
    }

    /// <summary>Breaks the pigs one after another, from the top of the first reel on.</summary>
    private IEnumerator<Wait> BreakPigs()
    {
        var pigs = g001_GameManager.winSymbolAniSystem.Pigs;
        for (int place = 0; place < MainReels * Rows; place++)
        {
            var face = WinSymbols.TextFaceAt(place / Rows, place % Rows);
            if (face.m_iReelFaceSymbol != Pig)
            {
                continue;
            }

            pigs.objStopSymbol[place].Hide();
            yield return Wait.For(BreakPig(face, pigs.vecPigAni[place]));
        }
    }

    /// <summary>A pig opens, shows its coins and adds them to the spin's win. One without any is passed over at once.</summary>
    internal IEnumerator<Wait> BreakPig(ReelFace face, G001_PigAni badge)
    {
        decimal coins = CheckPigSymExtraInfo(badge, face.sExtraInfo);
        if (badge.IsOpening)
        {
            face.m_spSymbol.Enabled = false;
            Sounds.Play(Sound.SE_Pelloran_PiggyBroken);
            yield return Wait.Until(() => badge.esInfo.bIsFinish);
        }

        face.m_spSymbol.Picture = g001_GameManager.spriteStore.spPiggyBroken;
        face.m_spSymbol.Enabled = true;
        Data.decWinNum += coins;
    }
}
