/*
 * Checks the order in which popups queued at PopupManager appear over a slot machine, and where
 * the top bar's level-up panel comes among them. The constructor puts a small machine together by
 * hand; the tests then change the round state, the auto spin flag and the player's level and let
 * frames run. Boards note their rank in _shown as they open, and ShownMeanwhile reads and empties
 * that list, so a check covers just the time since the one before it.
 */
using Kavora.Client;
using Kavora.Host;
using static Kavora.Client.SlotStateBase;

namespace Kavora.Tests.Client;

/// <summary>What wants to lie over a machine comes one after the other, each at its moment.</summary>
[Collection("client")]
public sealed class PopupTurnTests : IDisposable
{
    private readonly ClientRun _run = new();
    private readonly BarTopGame _bar;
    private readonly ISlotMainGameBase _game;
    private readonly BarBottomGame _spins;
    private readonly List<PopupRank> _shown = [];

    public PopupTurnTests()
    {
        PopupLayers.Install();
        var canvas = _run.World.NewCanvas("canvas", _run.World.Scenes.Current);
        _bar = GameTopBar.Place(canvas, new SlotTheme(_run.World, "g001"), "TEST");
        canvas.Attach();
        // Level 4 is the starting point, so the level 5 that the tests send counts as a level-up.
        _bar.SetUserExpImmediately(50, 100, 4);
        _bar.SetUserMoney(1000);
        var manager = new GameManager(_run.NewNode());
        var rest = Node.Dormant(_run.World.Scenes.Current, "machine");
        _spins = new BarBottomGame(rest);
        _game = new ISlotMainGameBase(rest) { slotStateBase = new SlotStateBase(rest), slotGameManager = new Hub(rest) { barBottomGame = _spins } };
        manager.GetMainGameSystem().currentSlotMainGame = _game;
        _run.Frames(2);
    }

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Each_rank_has_its_moment_and_a_level_up_goes_before_all_that_come_by_themselves()
    {
        _game.slotStateBase.m_slotState = SlotGameState.WaitStop;
        _spins.m_bIsAutoSpin = true;
        // Queued in reverse of the enum's order, so the expected order can only come from the
        // ranks and not from the order of the calls.
        foreach (var rank in Enum.GetValues<PopupRank>().Reverse())
        {
            PopupManager.GetInstance().Enqueue(new PendingUI { Rank = rank, Show = () => Open(rank) });
        }

        Assert.Equal([PopupRank.Asked], ShownMeanwhile());

        _bar.SetUserExp(new Gs.PlayerUpdInfo { CurrLv = 5, CurrLvNowExp = "10", CurrLvMaxExp = "100", LvUpType = Gs.EnumLevelUpType.LvupBig });
        EndRound();
        Assert.Empty(ShownMeanwhile());
        _run.FramesUntil(() => _bar.m_LevelUp!.btnCollect.Interactable && _bar.m_LevelUp.Enabled);
        _bar.m_LevelUp!.Btn_Collect();
        _run.FramesUntil(() => !_bar.HasLevelUp);
        // Auto spin is still on, so Reward comes alone; the three ranks after it come only once
        // the flag is off.
        Assert.Equal([PopupRank.Reward], ShownMeanwhile());

        _spins.m_bIsAutoSpin = false;
        Assert.Equal([PopupRank.Stamps, PopupRank.Question, PopupRank.Offer], ShownMeanwhile());
    }

    [Fact]
    public void A_great_level_up_waits_for_what_the_player_has_open()
    {
        Open(PopupRank.Asked);
        _bar.SetUserExp(new Gs.PlayerUpdInfo { CurrLv = 5, CurrLvNowExp = "10", CurrLvMaxExp = "100", LvUpType = Gs.EnumLevelUpType.LvupBig });
        // The board stays open for one second, so after .8 the panel has been made but must not be
        // enabled yet.
        _run.Seconds(.8f);
        Assert.False(_bar.m_LevelUp!.Enabled);
        _run.FramesUntil(() => _bar.m_LevelUp.Enabled);
    }

    private void EndRound()
    {
        _game.slotStateBase.InvokeOnCollectMoney();
        _game.slotStateBase.m_slotState = SlotGameState.WaitSpin;
    }

    /// <summary>What was shown since the last call.</summary>
    private PopupRank[] ShownMeanwhile()
    {
        // Four seconds leave room for three boards of one second each, the most that one check
        // expects.
        _run.Seconds(4);
        PopupRank[] shown = [.. _shown];
        _shown.Clear();
        return shown;
    }

    /// <summary>A board that closes after a second.</summary>
    private bool Open(PopupRank rank)
    {
        // Fails when a board opens while another is still up, which holds the queue to one at a
        // time.
        Assert.False(PopupLayers.Shown.Any());
        _shown.Add(rank);
        var popup = GameTool.NewPopup($"{rank}", "PopupTurnTests", new Template<Component>(static node => new Label(node.Fill(), Looks.Row), "board"));
        _bar.Delay(1, () => GameTool.ClosePopup(popup, ClosePopupMethodType.Destroy));
        return true;
    }

    private sealed class Hub(Node node) : ISlotGameManager(node);
}
