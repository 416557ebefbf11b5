/*
 * Furnishes the laboratory: it sets the way out and the areas that only speak, then leaves each
 * puzzle to its own At method. AsInTheBar shows an inventory item lying in a place, and
 * LaboratoryItems gives carried items their looks.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

// The laboratory: one drop of tea, and a flask that lacks three more.
public sealed partial class Level24Scene
{
    private void Laboratory()
    {
        laboratory.Way("back to the corridor", corridor, LabRoom.WayBackAt.Left, LabRoom.WayBackAt.Top, LabRoom.WayBackAt.Width, LabRoom.WayBackAt.Height);
        // The town's rectangle overlaps those of kettle, ring and computer, which are added later;
        // keep that order.
        EachSays(laboratory, "glass town", LabRoom.TownAt, "Pell_L24_Lab_MyTown", "Pell_L24_Lab_Town");
        EachSays(laboratory, "white coat", LabRoom.CoatAt, "Pell_L24_Lab_Coat", "Pell_L24_Lab_HisCoat");
        laboratory.Area("twelve drawers", LabRoom.DrawersAt).Says("Pell_L24_Lab_Drawers");
        laboratory.Area("lemonade", LabRoom.CrateAt).Says("Pell_L24_Lab_Crate");
        laboratory.Area("stool", LabRoom.StoolAt).Says("Pell_L24_Lab_Stool");
        laboratory.Part(LabRoom.Inspector).Talks().Says(Line(56));
        AtTeaShelf();
        AtTallCupboard();
        AtComputer();
        AtKettle();
        AtRing();
        AtGreyDoor();
    }

    /// <summary>What comes from another room, as the player has just held it.</summary>
    private Thing AsInTheBar(Place place, int item, SKRectI at)
    {
        var thing = place.Object.Area($"item {item} where it belongs", at);
        // The picture takes no hits, so a touch reaches the area that is returned. The inventory
        // manager and the item must exist by now.
        var image = thing.Add<Image>();
        (image.Picture, image.TakesHits) = (Hub.InventoryObjectManager!.FindInventoryObject(item)!.Sprite, false);
        return new(place, thing);
    }

    private void LaboratoryItems()
    {
        Item(Strainer, LabClay.Strainer.Seen(20, 54));
        Item(TeaDrop, LabClay.TeaDrop);
        Item(Jug, LabClay.Jug);
        Item(Base, WakingDrops.Raspberry);
    }
}
