/*
 * Extends the press handler with a state that decides which event runs. Presses and hovers go
 * through ChangeState, which records the state and then runs its event; a click runs its own event
 * and leaves the state alone. While the state is Disable, the pointer methods return without
 * effect, so only a direct ChangeState call leads out of it.
 */
namespace Kavora.Client;

/// <summary>A button with a state; each state has its event. A disabled one answers only to <see cref="ChangeState"/>.</summary>
public class UGUIBtnEventCtrller(Node node) : PressUIHandler(node)
{
    public enum BtnState
    {
        None = -1,
        PressUp = 0,
        PressDown = 1,
        MouseHover = 2,
        Disable = 3,
    }

    public PressEventField? OnMouseHoverEvent;
    public PressEventField? OnEnableEvent;
    public PressEventField? OnDisableEvent;

    public BtnState CurState { get; private set; } = BtnState.None;

    public BtnState LastState { get; private set; } = BtnState.None;

    public override void OnClick()
    {
        if (CurState != BtnState.Disable)
        {
            base.OnClick();
        }
    }

    public override void OnPress(bool isPressed)
    {
        if (CurState != BtnState.Disable)
        {
            // Does not call the base method: ChangeState runs the press or release event itself,
            // and doing both would run it twice.
            ChangeState(isPressed ? BtnState.PressDown : BtnState.PressUp, false);
        }
    }

    public void OnHover(bool isHover)
    {
        if (CurState != BtnState.Disable)
        {
            ChangeState(isHover ? BtnState.MouseHover : LastState, false);
        }
    }

    public void ChangeState(BtnState toState, bool forceChange)
    {
        if (!forceChange && toState == CurState)
        {
            return;
        }

        // Must be checked before LastState is overwritten below. Going from Disable to PressUp
        // runs OnEnableEvent and then OnPressUpEvent; going from PressUp to PressDown runs only
        // OnPressDownEvent.
        if (LastState is BtnState.Disable or BtnState.None && toState is not (BtnState.None or BtnState.Disable))
        {
            ExeAction(OnEnableEvent, ["Enable"]);
        }

        CurState = LastState = toState;
        ExeAction(EventOf(toState), [toState]);
    }

    public override void Clear()
    {
        base.Clear();
        Drop(ref OnMouseHoverEvent);
        Drop(ref OnEnableEvent);
        Drop(ref OnDisableEvent);
    }

    /// <summary>Plays the event of the button's state again.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        OnMouseHoverEvent?.SetupOriginalPos();
        OnEnableEvent?.SetupOriginalPos();
        OnDisableEvent?.SetupOriginalPos();
        // Forced, since the state equals itself and would otherwise be skipped. It comes after the
        // start positions are taken, because the event may move those targets. In state None there
        // is no event to run.
        ChangeState(CurState, true);
    }

    private PressEventField? EventOf(BtnState state) => state switch
    {
        BtnState.PressUp => OnPressUpEvent,
        BtnState.PressDown => OnPressDownEvent,
        BtnState.MouseHover => OnMouseHoverEvent,
        BtnState.Disable => OnDisableEvent,
        _ => null,
    };
}
