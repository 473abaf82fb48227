namespace Kavora.Host;

/// <summary>A group of screens and scenes of the client. Its project names it in <see cref="ClientModulesAttribute"/>, through which the program finds it.</summary>
public interface IClientModule
{
    /// <summary>Makes the module's screens and scenes known by key.</summary>
    void Register(World world);
}
