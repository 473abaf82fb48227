namespace Kavora.Client;

public static class ListExtensionMethod
{
    /// <summary>Does nothing where a place is outside the list.</summary>
    public static void Move<T>(this List<T> list, int oldIndex, int newIndex)
    {
        if (oldIndex == newIndex || (uint)oldIndex >= (uint)list.Count || (uint)newIndex >= (uint)list.Count)
        {
            return;
        }

        var moved = list[oldIndex];
        list.RemoveAt(oldIndex);
        list.Insert(newIndex, moved);
    }
}
