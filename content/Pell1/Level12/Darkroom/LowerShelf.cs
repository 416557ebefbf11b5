/*
 * Builds the lower shelf of the padded cupboard, where one click on the biscuit tin uncovers a
 * spring and a clapper. AtPaddedCupboard calls AtLowerShelf, keeps the returned view and shows it
 * once the door is unlocked; until then its area is hidden. LowerShelf supplies the background and
 * the three pieces that can change.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private ZoomShot AtLowerShelf(Place shelves)
    {
        var lower = ZoomShot(35, darkroom.Area("lower shelf", 1600, 540, 170, 280).Hidden(), LowerShelf.Ground);
        lower.Refuses("Pell_L12_QuietShelf");
        // These two areas lie over things painted into the background, so they have to be moved by
        // hand whenever the trumpet or the crisps move in Build.
        lower.Area("trumpet", 50, 350, 250, 380).Says("Pell_L12_Trumpet");
        lower.Area("bag of crisps", 940, 370, 240, 350).Says("Pell_L12_Crisps");
        var open = StepsIn(25, lower);
        var spring = lower.Collectable(Spring, LowerShelf.SpringInTheTin).Hidden();
        var clapper = lower.Collectable(Clapper, LowerShelf.ClapperInTheTin).Hidden();
        var tin = lower.Part(LowerShelf.BiscuitTin);
        open.Click(tin).Sounds(HouseSounds.MetalClang)
            .Plays(0.7f, clip => clip.Show(spring).Show(clapper).Vanish(tin));
        shelves.FromAfar(1637, 695, width: 152, tin);
        return lower;
    }
}

/// <summary>A biscuit tin between a trumpet and a bag of crisps.</summary>
internal sealed class LowerShelf() : SmallSet(LibraryLight.Darkroom, centimetre: 14, above: 24, far: 130)
{
    private static readonly LowerShelf View = new();
    public static Painting Ground { get; } = View.Background("lower-shelf");
    public static Painting ClapperInTheTin { get; } = View.Part("clapper-in-the-tin");
    public static Painting SpringInTheTin { get; } = View.Part("spring-in-the-tin");
    public static Painting BiscuitTin { get; } = View.Part("biscuit-tin");

    protected override void Build(Set set)
    {
        UpperShelf.Shelf(set);
        set.Put(Finds.Trumpet, -34, 16, 2, turn: 20, roll: -66, scale: 0.9f);
        set.Put(DarkroomFurniture.Crisps, 32, 22, 4, turn: -16, nod: -8, scale: 1.15f);
        UpperShelf.Wool(set, 9);
        set.Put(DarkroomFurniture.OpenTin, 0, 22, -1, scale: 1.5f);
        set.Apart("clapper-in-the-tin", LibraryFinds.Clapper, 1, 5, 4, turn: 14, nod: -50);
        set.Apart("spring-in-the-tin", LibraryFinds.Spring, -7, 6, 0, turn: 20, nod: -20, roll: -50, scale: 0.9f);
        // Same place and scale as the open tin in the background, so when the lid vanishes the tin
        // seems to stay where it was.
        set.Apart("biscuit-tin", DarkroomFurniture.TinLid, 0, 22, -1, scale: 1.5f);
    }
}
