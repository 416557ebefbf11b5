/*
 * Assembles the harbour as one root picture with its changing parts as child sprites, and gives
 * those sprites to HarbourNight. Part, Glow and At share the placing: At turns screen coordinates
 * into world ones, and the other two work out what to pass it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>The cove at night, behind the title and the main menu.</summary>
public sealed class HarbourTemplate : SceneDesign
{
    public override string Name => "Shell/Harbour";

    protected override void Build()
    {
        var cove = Root("harbour");
        cove.Add<Sprite>().Picture = Use(HarbourPaintings.Cove);
        cove.Add(new PageMusic { Tune = new TuneTemplate().Name, Air = Use(AirSounds.Sea) });
        var night = cove.Add<HarbourNight>();
        night.LastWindow = Part(cove, HarbourPaintings.LastWindow);
        night.Clouds = Part(cove, HarbourPaintings.Clouds);
        night.EvenGlints = Part(cove, HarbourPaintings.Glints[0]);
        night.OddGlints = Part(cove, HarbourPaintings.Glints[1]);
        night.Boat = Part(cove, HarbourPaintings.Boat);

        night.Beam = At(cove, "beam", HarbourPaintings.Beam, HarbourView.LighthouseLamp);
        // Sizes are scales of the same 200-wide glow painting, so 3.4 shows it 680 wide and the
        // mountain lamp's 0.22 shows it 44 wide.
        night.Flash = Glow(cove, "flash", HarbourView.LighthouseLamp, 3.4f, Palette.Brass100);
        night.Lantern = Glow(cove, "lantern", HarbourView.PierLantern, 2.4f, Palette.Ember);
        night.MountainLamp = Glow(cove, "mountain lamp", HarbourView.Dome, 0.22f, Colour.Hex("#FFF3C8"));
    }

    /// <summary>
    /// A part knows its upper left corner within the larger painting. Half its size is added to
    /// reach the middle, and Beside and Above are taken off to come from the painting to the
    /// screen, so the part falls exactly where it was cut from the view.
    /// </summary>
    private Sprite Part(SceneObject cove, Painting part) =>
        At(cove, part.Name, part, new(part.Place.X + part.Width / 2f - HarbourView.Beside, part.Place.Y + part.Height / 2f - HarbourView.Above));

    private Sprite Glow(SceneObject cove, string name, Vector2 place, float size, Colour colour)
    {
        var glow = At(cove, name, HarbourPaintings.Glow, place);
        (glow.Colour, glow.Object.LocalScale) = (colour, new(size));
        return glow;
    }

    /// <param name="place">In the coordinates of the usual screen, y down.</param>
    private Sprite At(SceneObject cove, string name, Painting painting, Vector2 place)
    {
        var item = cove.AddChild(name);
        // Moves the origin from the upper left to the middle of the screen and turns y upwards.
        // The middle of the design screen therefore becomes zero, and a place above it gets a
        // positive y.
        item.LocalPosition = new Vector2(place.X - Screen.DesignWidth / 2, Screen.DesignHeight / 2 - place.Y) / Screen.UnitsPerWorld;
        var sprite = item.Add<Sprite>();
        sprite.Picture = Use(painting);
        return sprite;
    }
}
