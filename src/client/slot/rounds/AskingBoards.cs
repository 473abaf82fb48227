using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>Boards that a feature's task opens and waits for: until they are read, pressed or collected, and gone again.</summary>
public abstract class AskingBoards : Component
{
    private const float AfterCutShort = .2f;
    private const float AmountSize = 104;

    public float fWinRollingTime = 3;
    public EasingTimer etWait;

    private readonly FeatureBoards _boards;
    private readonly ISlotGameManager _hub;

    protected AskingBoards(Node screen, SlotTheme theme, ISlotGameManager hub)
        : base(new Node(screen, "panels").Fill())
    {
        _hub = hub;
        _boards = new FeatureBoards(Node, theme);
        etWait = new EasingTimer(new Node(Node, "wait"));
    }

    /// <summary>Words by their keys; a board without a button is only told.</summary>
    protected FeatureBoard Add(string name, string figure, string title, string caption, string? button, float size = 170)
    {
        var board = _boards.Add(name, figure, title, caption, button, size);
        board.Go?.AddClick(() =>
        {
            board.Go.Interactable = false;
            _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
        });
        return board;
    }

    /// <summary>A board for <see cref="Collect"/>.</summary>
    protected FeatureBoard AddTotal(string name, string figure, string caption, string title = "slot_total")
    {
        var board = Add(name, figure, title, caption, "collect", AmountSize);
        _ = new NumberAnimation_UGUI(board.Number.Node);
        return board;
    }

    protected IEnumerator<Wait> Tell(FeatureBoard board, AudioSourceCtrl sound, float seconds)
    {
        Open(board, sound);
        etWait.SetInformationWithCallback(seconds, true, false, null);
        yield return Wait.While(() => etWait.Enabled && board.Go is not { Interactable: false });
        yield return Close(board);
    }

    /// <param name="board">What is asked.</param>
    /// <param name="sound">Comes with it.</param>
    /// <param name="pressed">Runs before the board goes.</param>
    protected IEnumerator<Wait> Ask(FeatureBoard board, AudioSourceCtrl sound, Action? pressed = null)
    {
        Open(board, sound);
        yield return Wait.While(() => board.Go!.Interactable);
        pressed?.Invoke();
        yield return Close(board);
    }

    /// <summary>Counts a win up and has the server pay it when the player asks for it.</summary>
    protected IEnumerator<Wait> Collect(FeatureBoard board, AudioSourceCtrl sound, decimal win)
    {
        var number = board.Number.Node.Get<NumberAnimation_UGUI>()!;
        Open(board, sound);
        number.SetNumber(0, win, fWinRollingTime, true, null, false);
        yield return Wait.While(() => board.Go!.Interactable);
        _hub.gameNetworkBase.SendCollectRequest();
        if (number.Enabled)
        {
            number.SetNumberImmediately(win, false);
            yield return Seconds(AfterCutShort);
        }

        yield return Wait.Until(() => _hub.gameNetworkBase.bReceiveCollectResponse);
        yield return Close(board);
    }

    /// <summary>The same for a jackpot, 1 MINI to 4 GRAND: its token stands on the board, and a voice calls it.</summary>
    protected IEnumerator<Wait> CollectJackpot(FeatureBoard board, AudioSourceCtrl sound, decimal win, int jackpot)
    {
        SlotCommonAudioSource[] voices =
            [SlotCommonAudioSource.VO_MiniJackpot1, SlotCommonAudioSource.VO_MinorJackpot, SlotCommonAudioSource.VO_MajorJackpot, SlotCommonAudioSource.VO_GrandJackpot];
        string name = TokenKit.Names[jackpot];
        board.Figure.Picture = World.Art["slot-kit/token-" + name];
        board.Title.Text = Wording.Of("slot_named_jackpot", name.ToUpperInvariant());
        _hub.soundSystemCommon_Slot.Play(voices[jackpot - 1], 1);
        return Collect(board, sound, win);
    }

    protected AudioSourceCtrl Common(SlotCommonAudioSource sound) => _hub.soundSystemCommon_Slot.listAudioSourceCtrl_Sound[(int)sound];

    private void Open(FeatureBoard board, AudioSourceCtrl sound)
    {
        _boards.Open(board);
        sound.Play();
    }

    private Wait Close(FeatureBoard board)
    {
        _boards.Close(board);
        return Wait.While(() => _boards.Mask.Node.Active);
    }

    private Wait Seconds(float seconds) => etWait.For(seconds);
}
