namespace Kavora.Client;

/// <summary>Shows another language at once.</summary>
public interface IInstantLocalizedObject
{
    void ChangeLanguage(Language language);
}
