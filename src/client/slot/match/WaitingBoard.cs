using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>A board of a feature for a task to wait on: until its button is pressed, and until it has closed.</summary>
public sealed class WaitingBoard
{
    private readonly FeatureBoards _boards;
    private readonly NumberAnimation_UGUI _number;

    private bool _isPressed;

    public WaitingBoard(FeatureBoards boards, FeatureBoard board, ISlotGameManager hub)
    {
        _boards = boards;
        View = board;
        _number = new NumberAnimation_UGUI(board.Number.Node);
        if (board.Go is { } go)
        {
            go.AddClick(() =>
            {
                go.Interactable = false;
                hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
                _number.SetNumberImmediately(_number.m_decEndNum, false);
                _isPressed = true;
            });
        }
    }

    public FeatureBoard View { get; }

    /// <summary>Opens with a number, which rolls up for some seconds.</summary>
    public Wait Open(decimal number, float rolls = 0)
    {
        _isPressed = false;
        _boards.Open(View);
        if (rolls > 0)
        {
            _number.SetNumber(0, number, rolls, true, null, false);
        }
        else
        {
            _number.SetNumberImmediately(number, false);
        }

        return Wait.Until(() => _isPressed);
    }

    public Wait Close()
    {
        _boards.Close(View);
        return Wait.While(() => View.Node.Active);
    }
}
