namespace Kavora.Client;

/// <summary>Base of a controller that lets go of what it holds when it is collected, at the latest.</summary>
public abstract class IBaseController
{
    ~IBaseController()
    {
        try
        {
            Release();
        }
        catch (Exception error)
        {
            // A failure that leaves a finaliser ends the program.
            System.Diagnostics.Trace.TraceError($"{GetType().Name} could not be released: {error}");
        }
    }

    public abstract void Init();

    public abstract void Release();

    public abstract void Update();
}
