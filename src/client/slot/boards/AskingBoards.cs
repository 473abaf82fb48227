using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>Boards that a feature's task opens and waits for: until they are read, pressed or collected, and gone again.</summary>
public abstract class AskingBoards : Component
{
    public float fWinRollingTime = 3;
    public EasingTimer etWait;

    private readonly Dictionary<Node, AskingBoard> _asking = [];
    private readonly FeatureBoards _boards;
    private readonly ISlotGameManager _hub;

    protected AskingBoards(Node screen, SlotTheme theme, ISlotGameManager hub)
        : base(new Node(screen, "panels").Fill())
    {
        _hub = hub;
        _boards = new FeatureBoards(Node, theme, hub);
        etWait = new EasingTimer(new Node(Node, "wait"));
    }

    /// <summary>Words by their keys; a board without a button is only told.</summary>
    protected FeatureBoard Add(string name, string figure, string title, string caption, string? button, float size = 170)
    {
        var asking = _boards.Add(name, new BoardStyle(figure, title, caption, button));
        asking.Board.Number.Look = asking.Board.Number.Look with { Size = size, Edge = size * .18f };
        _asking[asking.Board.Node] = asking;
        return asking.Board;
    }

    /// <summary>A board for <see cref="Collect"/>.</summary>
    protected FeatureBoard AddTotal(string name, string figure, string caption, string title = "slot_total", string button = "collect") =>
        Add(name, figure, title, caption, button, 104);

    protected IEnumerator<Wait> Tell(FeatureBoard board, AudioSourceCtrl sound, float seconds) => Stand(With(board, sound), seconds, null);

    /// <param name="board">What is asked.</param>
    /// <param name="sound">Comes with it.</param>
    /// <param name="pressed">Runs before the board goes.</param>
    protected IEnumerator<Wait> Ask(FeatureBoard board, AudioSourceCtrl sound, Action? pressed = null) => Stand(With(board, sound), float.PositiveInfinity, pressed);

    /// <summary>Counts a win up and has the server pay it when the player asks for it.</summary>
    protected IEnumerator<Wait> Collect(FeatureBoard board, AudioSourceCtrl sound, decimal win) => With(board, sound).Collect(win);

    /// <summary>The same for a jackpot, 1 MINI to 4 GRAND: its token stands on the board, and a voice calls it.</summary>
    protected IEnumerator<Wait> CollectJackpot(FeatureBoard board, AudioSourceCtrl sound, decimal win, int jackpot)
    {
        string name = TokenKit.Names[jackpot];
        board.Figure.Picture = World.Art["slot-kit/token-" + name];
        board.Title.Text = Wording.Of("slot_named_jackpot", name.ToUpperInvariant());
        _hub.soundSystemCommon_Slot.Play(JackpotNames.VoiceOf(jackpot - 1), 1);
        return Collect(board, sound, win);
    }

    protected AudioSourceCtrl Common(SlotCommonAudioSource sound) => _hub.soundSystemCommon_Slot.listAudioSourceCtrl_Sound[(int)sound];

    private static IEnumerator<Wait> Stand(AskingBoard asking, float seconds, Action? answered)
    {
        asking.Style = asking.Style with { GoesAfter = seconds };
        asking.Show();
        yield return asking.Answer();
        answered?.Invoke();
        yield return asking.Close();
    }

    private AskingBoard With(FeatureBoard board, AudioSourceCtrl sound)
    {
        var asking = _asking[board.Node];
        asking.Style = asking.Style with { Sound = sound };
        return asking;
    }
}
