/*
 * Fills the store with what can be looked at, talked to, refused and taken. InStore lays the way
 * out, the dust, the steam and the simple areas itself, then calls one At method for each spot
 * with more to it. These work on the same store field, so store and mixing must be set before it
 * runs.
 */
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level13;

// The store: a cabinet with five flasks, and what wakes the first of them.
public sealed partial class Level13Scene
{
    private void InStore()
    {
        LeadsOn(store.Way("to the mixing room", mixing, 1570, 320, 180, 500), -90);
        Dust(store, 400, 500, 900, 440);
        Steam(store, 392, 560, 60, 100);
        // The areas of the old lamps and the skull shelf, added further down, lie partly over this
        // one.
        store.Area("wall of jars", 1060, 70, 480, 630).Says("Pell_L13_Jars");
        store.Area("ladder", 965, 220, 95, 480).Says("Pell_L13_Ladder");
        store.Area("no paws", 454, 342, 90, 88).Says("Pell_L13_NoPaws");
        var button = store.Part(StoreRoom.ButtonAtTheWindow).Talks().Says(Line(49), "Pell_L13_FromOutside", "Pell_L13_SecondOpinion").Refuses("Pell_L13_WindowSaysNo", Corn, Popcorn, JamTube, Syrup);
        TapDecoration(button, ShakeEffect.ShakeScale, HouseSounds.GlassClink);
        store.Area(StoreRoom.SpeakingTube).Talks().Says(Line(71), Line(72)).Refuses("Pell_L13_IsItRed", MixedBase);
        AtLabCoat();
        AtPlasterHead();
        AtCabinetOfSenses();
        AtTeaCorner();
        AtBakingShelf();
        AtOldLamps();
        // The second place to touch reaches from 712, 712 to 838, 820, since Create takes a width
        // and a height.
        store.Collectable(File, StoreRoom.FileOnThePile).AlsoTouchedAt(SkiaSharp.SKRectI.Create(712, 712, 126, 108));
        AtSkullShelf();
        AtPartyBox();
    }
}
