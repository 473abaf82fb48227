namespace Kavora.Client;

/// <summary>The same for the states of a special feature.</summary>
public interface ISpecialGameInterface
{
    bool PassWaitShowSpecialStartCB();

    void WaitShowSpecialStartCB();

    bool PassWaitSpecialStartCB();

    void WaitSpecialStartCB();

    bool PassWaitSpecialPlayingCB();

    void WaitSpecialPlayingCB();

    bool PassWaitSpecialFinishCB();

    void WaitSpecialFinishCB();

    bool PassWaitSpecialCollectClickedCB();

    void WaitSpecialCollectClickedCB();
}
