using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private ZoomShot AtLaidTable()
    {
        var table = ZoomShot(10, breakfast.Area("laid table", 400, 606, 790, 270), LaidTable.Ground);
        var lift = StepsIn(6, table);
        table.Area("eggs in hats", 40, 400, 1180, 340).Says("Pell_L10_Eggs");
        var napkin = table.Part(LaidTable.Napkin);
        var inTheRoom = breakfast.Part(BreakfastRoom.NapkinOnTheTable);
        lift.Click(napkin).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Vanish(napkin)).Hides(inTheRoom)
            .Started.Calls(script.BG2_SolvingClueViewed).Says(Line(15));
        return table;
    }
}

/// <summary>Four places, before each its chair, and a long napkin over the egg cups.</summary>
internal sealed class LaidTable() : CloseUp(PensionLight.Breakfast)
{
    private static readonly LaidTable View = new();
    public static Painting Ground { get; } = View.Background("laid-table");
    public static Painting Napkin { get; } = View.Part("laid-table-napkin");

    /// <summary>The napkin, here and in the room.</summary>
    public static readonly Material Yellow = PensionLight.Linen.Of(new(246, 208, 124));

    /// <summary>From the left: rocking chair, stool, armchair, high chair; and the hats of their eggs.</summary>
    public static readonly (int Chair, int Hat)[] Places = [(2, 1), (3, 0), (0, 4), (1, 2)];

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Wainscot(new SKRect(0, -40, Width, 330), PensionLight.Navy, 320);
            p.Blocks(new SKRect(0, 330, Width, 420), Material.Tile.Of(new(250, 212, 120)), 150, 90, shift: 0);
            for (var i = 0; i < 4; i++)
            {
                var x = 180 + i * 300;
                p.Put(Furnishings.Chairs[Places[i].Chair], x, 420, new[] { 290f, 360, 320, 110 }[Places[i].Chair]);
            }
            p.Form(new SKRect(-20, 400, 1280, 900), PensionLight.Linen.Lit(0.4f), 12);
            p.Line(-20, 830, 1280, 830, new(72, 108, 176), 12);
            for (var i = 0; i < 4; i++)
            {
                var x = 180 + i * 300;
                p.Form(Paths.Oval(new SKRect(x - 126, 640, x + 126, 770)), PensionLight.China, 8, 8);
                p.Line(Paths.Oval(new SKRect(x - 96, 656, x + 96, 752)), new(72, 108, 176), 5);
                Egg(p, i);
            }
        });
        s.Apart("laid-table-napkin", p => p.Cover(new SKRect(20, 340, 1240, 768), Yellow, 22, q =>
        {
            for (var i = 0; i < Places.Length; i++)
                Egg(q, i);
        }));
    }

    private static void Egg(Painter p, int place) => p.Put(Furnishings.EggInHat(Places[place].Hat), 180 + place * 300, 706, 236);
}
