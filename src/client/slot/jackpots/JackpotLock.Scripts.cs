namespace Kavora.Client;

/// <summary>For scripts: a motion of the lock that goes on.</summary>
public partial class JackpotLock
{
    public void ShowLoopAnim(string strAnimName) => Play(strAnimName, true);
}
