/*
 * Sets up the close-up of the hat shelf and paints it. The background holds the top hat and a
 * glove, while the bobble hat and the sun hat are pieces of their own: one can be collected, the
 * other moved onto the top hat. AtHatShelf links these pieces to the room, and HatShelf places
 * them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Level_11.S1;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtHatShelf()
    {
        var onTheShelf = cloakroom.Part(CloakroomRoom.HatOnTheShelf);
        var hats = ZoomShot(22, cloakroom.Area("hat shelf", 380, 210, 340, 110), HatShelf.Ground).Refuses(Remark(42), BobbleHat).Refuses("Pell_L11_HatShelf").Stays();
        hats.Area("top hat", 20, 400, 370, 420).Says("Pell_L11_Rabbit");
        // The hat exists twice, here and on the shelf in the room, so taking this one must hide
        // the other.
        hats.Collectable(BobbleHat, HatShelf.BobbleHat).Hides(onTheShelf);
        var sunHat = hats.Framed("hat to play with").Part(HatShelf.SunHat).Says("Pell_L11_Hats").Object.Add<MovingPic>();
        // The way is counted from where the sun hat is painted: 988 - 777 = 211 lies within the
        // top hat's area, which runs from 20 to 390. Moving either hat means working out this step
        // anew.
        sunHat.Way = HatShelf.OntoTheTopHat;
        // Met is raised when the hat arrives, and only the sound of cloth hangs on it here.
        sunHat.Met.Calls(Sound(HouseSounds.Cloth).Play);
    }
}

/// <summary>Hats like sleeping cats.</summary>
internal sealed class HatShelf() : SmallSet(MuseumLight.Cloakroom, centimetre: 14.5f, above: 7, far: 150)
{
    private static readonly HatShelf View = new();
    public static Painting Ground { get; } = View.Background("hat-shelf");
    public static Painting SunHat { get; } = View.Part("shelf-sun-hat");

    /// <summary>The ears fit under it.</summary>
    public static readonly Vector2 OntoTheTopHat = new(-777, 285);

    public static Painting BobbleHat { get; } = View.Part("shelf-bobble-hat");

    protected override void Build(Set set)
    {
        var wood = Material.Mahogany.Of(new(116, 62, 68));
        set.Wall(MuseumLight.Plum.Lit(-0.14f), 0, 50, -18, 130, 100, 8);
        set.Boards(wood, 0, 20, -2, 130, 32, boards: 2);
        set.Shape(c => c.Rod(Material.Brass, 1.4f, 1.4f, 0, new(-60, 29, 8), new(60, 29, 8)));
        set.Put(Finds.TopHat, -27, 20, -3, turn: 20, scale: 1.1f);
        set.Put(Finds.Glove, -12, 21, 8, nod: -80, roll: 30, scale: 0.8f);
        // Stands on the board's height of 20 like the top hat, but apart, so the shelf is bare at
        // this spot once it is taken.
        set.Apart("shelf-bobble-hat", MuseumThings.BobbleHat, -2, 20, 0, turn: 14, roll: -6, scale: 1.2f);
    }

    /// <summary>
    /// The sun hat is put in by picture position and not as part of the set, so its 988, 752 can be
    /// reckoned directly with the way above.
    /// </summary>
    protected override void Air(Scenery s) =>
        s.Apart("shelf-sun-hat", p => p.PutAt(Founder.SunHat.Seen(0, 12), 988, 752, 14.5f));
}
