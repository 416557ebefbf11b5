using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>Glitter over the places worth a search, for players who want it.</summary>
[RunOrder(RunOrder.Framework)]
public sealed class Partical : Component, IGlitter
{
    private const float Smallest = 0.7f, Largest = 1.5f;

    public List<SceneObject> gameObjectList = [];
    public List<SceneObject> starEffects = [];

    /// <summary>The stars' particles differ in size.</summary>
    public bool hasRandromParticle;

    public void ChangeGlitter(bool isOn)
    {
        foreach (var item in gameObjectList.Concat(starEffects))
            item.SelfShown = isOn;
    }

    protected override void Created()
    {
        if (hasRandromParticle)
        {
            foreach (var star in starEffects)
                star.GetBelow<Particles>(includeHidden: true)?.StartSize = Smallest + (Largest - Smallest) * Host.Random.NextSingle();
        }
        TurnOnOnce();
        ChangeGlitter(DataManager.Instance.gameData.glitterConfirmation);
    }

    // The first level that has glitter shows it, whatever was set before.
    private static void TurnOnOnce()
    {
        var data = DataManager.Instance;
        if (data.gameData.IsglitterFreeOpenedOnFirstFile)
            return;
        data.gameData.IsglitterFreeOpenedOnFirstFile = data.gameData.glitterConfirmation = true;
        data.SaveGameData();
    }
}
