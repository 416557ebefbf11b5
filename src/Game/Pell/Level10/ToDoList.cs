using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_10;

/// <summary>The slate in the breakfast room: it ticks off what the player has.</summary>
public sealed class ToDoList : LevelComponent
{
    /// <summary>The ticks. Their names begin the markers.</summary>
    public List<SceneObject> toDoList = [];

    protected override void Started()
    {
        foreach (var entry in toDoList.Where(entry => Hub.HasCustomString(MarkerOf(entry))))
            entry.Show();
    }

    public void AddObjectToList(int index)
    {
        toDoList[index].Show();
        Hub.AddCustomStringToSaveData(MarkerOf(toDoList[index]));
    }

    private static string MarkerOf(SceneObject entry) => $"{entry.Name}Collected";
}
