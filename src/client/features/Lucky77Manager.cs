/*
 * Creates its single shared instance on the first GetInstance call and keeps it.
 */
namespace Kavora.Client;

/// <summary>Lucky sevens.</summary>
public partial class Lucky77Manager
{
    private static Lucky77Manager? _instance;

    public static Lucky77Manager GetInstance() => _instance ??= new Lucky77Manager();
}
