using System.Reflection;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Pell1.Level07;
using BrindleCove.Content.Pell1.Level12;
using SkiaSharp;

namespace BrindleCove.Content.Study;

/// <summary>
/// All that the kit has of clay, each thing with the name by which C# knows it: <c>paint ClayPaintings people</c>.
/// </summary>
public static class ClayPaintings
{
    public static Painting People { get; } = Sheet("people", 300, 440, 16, typeof(Puppets));

    public static Painting PeopleFromAfar { get; } = Sheet("people-from-afar", 136, 90, 16, typeof(Puppets));

    public static Painting Animals { get; } = Sheet("animals", 300, 300, 18, typeof(Animals), typeof(Dog), typeof(Octopus),
        typeof(CoralBird), typeof(Gorilla), typeof(ButtonTheMonkey), typeof(Camel), typeof(Critter), typeof(Marmot), typeof(Giraffe), typeof(Matron), typeof(Bear));

    public static Painting Finds { get; } = Sheet("finds", 106, 96, -20, typeof(Finds));

    public static Painting Furniture { get; } = Sheet("furniture", 172, 200, -18, typeof(Furniture));

    public static Painting Machines { get; } = Sheet("machines", 380, 330, -24, typeof(Machines));

    /// <summary>A column for each speaker, a row for each feeling.</summary>
    public static Painting Faces { get; } = FacesOf("faces", Cast.Velmira, Cast.Aldous, Cast.Driver, Cast.Quorl, Cast.Oriska,
        Cast.Dorric, Cast.Maltrave, Cast.Sela);

    public static Painting MoreFaces { get; } = FacesOf("more-faces", Cast.Mum, Cast.Tavrin, Cast.Ilo, ClinicPeople.Pim,
        LibraryCast.MissQuill);

    /// <summary>How somebody can be glad, and asleep.</summary>
    public static Painting Mouths { get; } = new Shelves(1900, 640, p =>
    {
        Expression[] looks = [Mouth.ClosedSmile, Mouth.SmallSmile, Mouth.HalfSmile, Mouth.Grin, Mouth.Laugh, Mouth.Pursed,
            Expression.Of(Feeling.Calm) with { Lids = 1 }];
        foreach (var (row, person) in new[] { Puppets.Velmira, Puppets.Ilo }.Index())
            foreach (var (column, look) in looks.Index())
                p.Put(person.In(new() { Face = look }, (c, _) => c.CutBelow(-120)).Seen(16, 2), column * 270 + 140, row * 320 + 310, 290);
    }).Background("mouths");

    private static Painting FacesOf(string name, params Silhouette[] people) =>
        Cutout.Of(name, Cameo.Width * people.Length, Cameo.Height * 5, p =>
    {
        foreach (var (column, person) in people.Index())
            foreach (var feeling in Enum.GetValues<Feeling>())
                using (p.At(column * Cameo.Width, (int)feeling * Cameo.Height))
                    Cameo.Draw(p, person, feeling);
    }, brightness: 1);

    private static Painting Sheet(string name, int wide, int high, float turned, params Type[] owners)
    {
        const int width = 1910, line = 16;
        var all = owners.SelectMany(owner => Of(owner, owners.Length > 1 ? owner.Name + "." : ""))
            .OrderBy(one => one.Name, StringComparer.Ordinal).ToArray();
        var columns = width / wide;
        return new Shelves(width, (all.Length + columns - 1) / columns * high, p =>
        {
            foreach (var (i, (called, thing)) in all.Index())
            {
                var (seen, x, foot) = (thing.Seen(turned, 12), (i % columns + 0.5f) * wide, (i / columns + 1) * high - line);
                p.Put(seen, x, foot - 6,
                    seen.High(MathF.Min((wide - 12) / seen.Bounds.Width, (high - line - 14) / seen.Bounds.Height)));
                p.Text(called, x, foot + 9, 13, new(250, 244, 230), by: Writing.Typewriter);
            }
        }).Background(name);
    }

    private static IEnumerable<(string Name, Sculpture Look)> Of(Type owner, string before)
    {
        foreach (var maker in owner.GetMethods(BindingFlags.Static | BindingFlags.Public)
            .Where(one => one.GetParameters().All(value => value.IsOptional)))
        {
            var look = maker.Invoke(null, [.. maker.GetParameters().Select(value => value.DefaultValue)]) switch
            {
                Sculpture thing => thing,
                Puppet somebody => somebody.Standing,
                Dog dog => dog.Standing,
                Critter critter => critter.Sitting,
                Fitted furniture => furniture.Whole(0.4f),
                _ => null,
            };
            if (look != null)
                yield return (before + maker.Name.Replace("get_", ""), look);
        }
    }

    private sealed class Shelves(int width, int height, Action<Painter> put) : Room
    {
        protected override Stage Stage { get; } = Stage.Flat(width, height);

        protected override Finish Finish { get; } = new(new SKColor(50, 36, 96), Contrast: 0.16f, Corners: 0);

        protected override void Furnish(Scenery s)
        {
            s.Ambient = (new(170, 172, 196), new(146, 132, 140));
            s.Lamp(width * 0.3f, -900, 1400, new(255, 232, 196), 0.6f, reach: 9000, size: 60);
            s.OnBack(p => p.Shape(new SKRect(0, 0, width, height), Material.Plaster.Of(new(104, 112, 134))));
            s.OnBack(put);
        }
    }
}
