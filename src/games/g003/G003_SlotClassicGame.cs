/*
 * Joins a machine's reels to its sliding board and sets up what the machines share: the bottom bar
 * and the pay tables. Init only plays the opening sound, while ClassicInit does the setup.
 * ClassicRecover comes after it when a game is restored.
 */
using Sound = Kavora.Games.G003.G003_SoundSystem.Sound;

namespace Kavora.Games.G003;

/// <summary>The turn of one classic machine: it takes its spins, the bottom bar and the pay table.</summary>
public sealed class G003_SlotClassicGame
{
    /// <summary>
    /// Counted from 0, this is the line of three symbols 19 in the pay table.
    /// </summary>
    private const int JackpotLine = 7;

    public readonly G003_ClassicSlots classicSlots;
    public readonly G003_MoveAndSale diamondGameMoveScale;

    private readonly int _machine;

    internal G003_SlotClassicGame(Node node, Node hall, SlotTheme theme, G003_GameManager hub, int machine)
    {
        (Hub, _machine) = (hub, machine);
        var board = new Node(hall, "board").Fill();
        classicSlots = new G003_ClassicSlots(node, board, theme, hub, machine);
        diamondGameMoveScale = new G003_MoveAndSale(board);
    }

    private G003_GameManager Hub { get; }

    private G003_GameData Data => Hub.gameData;

    public void Init() => Hub.soundSys.Play(Sound.ClassicSlot_SE_Collect);

    public void ClassicInit(int played = 0)
    {
        // Comes first, because it sets the max_round that the bottom bar is given below.
        classicSlots.InitData(played, Data.retrogem.SpinNums[_machine]);
        diamondGameMoveScale.SetReset();
        Hub.barBottomGame.SetFreePanelOpen(played, classicSlots.max_round, Hub.PlayedBet);
        Hub.barBottomGame.NameCount("slot_classic_spins");
        ShowPays();
    }

    /// <summary>Writes what this machine pays on the tables.</summary>
    public void ShowPays()
    {
        // Matched to the tables by line index, so the record must bring an amount for every line
        // shown.
        decimal[] rewards = [.. Data.retrogem.PayTable.Select(ServerNumber.Decimal)];
        foreach (var table in Hub.retrogemGame.PayTables)
        {
            UpdateReward(table, rewards);
        }
    }

    /// <summary>The reels show the last spin, once there has been one.</summary>
    public void ClassicRecover()
    {
        // If the current game is another one, its table does not belong to these reels, and the
        // random faces stay.
        if (Data.currentGameType == Gs.EnumGameType.GameClassic)
        {
            classicSlots.reelMgr.SetFaces(Data.currentScreenInitTable);
        }
    }

    private void UpdateReward(ClassicPayTable table, decimal[] rewards)
    {
        foreach (var (line, textReward) in table.Amounts.Index())
        {
            bool isJackpot = line == JackpotLine && Hub.topJpMgr.IsUnlocked(_machine);
            textReward.Text = isJackpot ? Wording.Of("slot_jackpot") : ClassicSlots.CheckNumberShow(rewards[line]);
        }

        // Sorted by the amounts, even where the word jackpot stands in place of one.
        table.Sort(rewards);
    }
}
