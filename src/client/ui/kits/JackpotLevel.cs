namespace Kavora.Client;

public enum JackpotLevel
{
    Grand,
    Major,
    Minor,
    Mini,
}
