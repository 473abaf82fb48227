namespace Kavora.Client;

/// <summary>The board on which a jackpot is collected: its name, its gem and the voice that calls it.</summary>
public sealed class JackpotBoard
{
    private readonly ISlotGameManager _hub;
    private readonly Image _gem;

    /// <param name="figure">A picture of the machine's own.</param>
    public JackpotBoard(FeatureBoards boards, ISlotGameManager hub, string figure)
    {
        _hub = hub;
        Asking = AskingBoard.ForWin(boards, hub, "jackpot", figure, "slot_jackpot", "");
        var board = Asking.Board.Node;
        _gem = new FittedImage(board.Box("gem", 650, 310, 170, 190), board.World.Art.White);
    }

    public AskingBoard Asking { get; }

    /// <param name="name">A text that holds the jackpot's name; with an unknown one the amount is collected all the same.</param>
    public IEnumerator<Wait> Collect(string name, decimal amount)
    {
        int level = JackpotNames.LevelIn(name);
        Asking.Board.Caption.Text = level < 0 ? "" : Wording.Of("slot_named_jackpot", JackpotNames.All[level]);
        _gem.Enabled = level >= 0;
        if (level >= 0)
        {
            _gem.Picture = _gem.World.Art["slot-kit/token-" + TokenKit.Names[level + 1]];
            _hub.soundSystemCommon_Slot.Play(JackpotNames.Voices[level]);
        }

        return Asking.Collect(amount);
    }
}
