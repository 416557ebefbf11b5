using BrindleCove.Engine;

namespace Orvel_Kestrin;

public static class NameField
{
    /// <summary>Lets a field take what a player's name may hold, and say so when something is left out.</summary>
    public static void TakesName(this TextField field, PassingNote note)
    {
        field.Filter = letter => letter != '|';
        field.Overflowed.Add(() => note.Say("Name_Full"));
        field.Unreadable.Add(() => note.Say("Name_Unreadable"));
    }
}
