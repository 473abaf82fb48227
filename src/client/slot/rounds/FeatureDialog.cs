using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>A board at which a feature waits: it opens with its sound, may count a win up, and takes one press.</summary>
public sealed class FeatureDialog
{
    private const float CountTime = 3;

    private readonly FeatureBoards _boards;
    private readonly AudioSourceCtrl? _sound;
    private readonly NumberAnimation_UGUI? _win;
    private bool _isPressed;

    public FeatureDialog(FeatureBoards boards, FeatureBoard board, ISlotGameManager hub, AudioSourceCtrl? sound, bool counts = false)
    {
        (_boards, Board, _sound) = (boards, board, sound);
        _win = counts ? new NumberAnimation_UGUI(board.Number.Node) : null;
        board.Go?.AddClick(() => Press(hub));
    }

    public FeatureBoard Board { get; }

    public void Show()
    {
        _boards.Open(Board);
        if (_sound.Exists())
        {
            _sound.Play();
        }
    }

    public void Show(long number)
    {
        Board.Number.Set(number);
        Show();
    }

    public void ShowWin(decimal win, float seconds = CountTime)
    {
        _win!.SetNumber(0, win, seconds, true, null, false);
        Show();
    }

    /// <summary>True once for each press.</summary>
    public bool TakePress()
    {
        bool wasPressed = _isPressed;
        _isPressed = false;
        return wasPressed;
    }

    /// <summary>The answer waits until the board has gone.</summary>
    public Wait Close()
    {
        _boards.Close(Board);
        return Wait.While(() => Board.Node.Active);
    }

    /// <summary>Sends the collect request. The win stays readable until the reply is here, and so much longer.</summary>
    public IEnumerator<Wait> Collect(SlotGameNetworkBase link, float stays = 0)
    {
        link.SendCollectRequest();
        yield return Wait.Until(() => link.bReceiveCollectResponse);
        yield return stays;
        yield return Close();
    }

    private void Press(ISlotGameManager hub)
    {
        _isPressed = true;
        Board.Go!.Interactable = false;
        hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
        if (_win.Exists())
        {
            _win.SetNumberImmediately(_win.m_decEndNum, false);
        }
    }
}
