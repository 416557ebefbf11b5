using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>The face of a person. The middle of the head is 0; it looks at the viewer.</summary>
internal sealed class PuppetFace(Clay c, Puppet him, Expression face)
{
    private static readonly int[] Sides = [-1, 1];

    private static readonly Material
        White = new(new(250, 244, 232), Grain.None, 1, 0, 0.3f), Iris = new(new(34, 24, 34), Grain.None, 1, 0, 0.5f),
            Spark = new(new(255, 255, 255), Grain.None),
        Throat = new(new(96, 26, 34), Grain.None), Teeth = new(new(252, 246, 232), Grain.None),
        Tongue = new(new(222, 104, 104), Grain.None);

    /// <summary>How round a face is at its mouth.</summary>
    private static readonly Vector2 Bend = new(0.045f, 0.05f);

    private static readonly SKColor Blood = new(206, 70, 76);

    /// <summary>The number of its lump.</summary>
    private int skull;

    /// <param name="dress">Puts on hair and hat. Brows stay below them, and a mouth below a moustache.</param>
    public void Make(Action dress)
    {
        Skull();
        skull = c.Last;
        var worn = c.Lumps.Count;
        dress();
        var hair = c.Lumps[worn..];
        var covered = Enumerable.Range(0, 14).Select(i => i * 0.5f - 11).Where(y => IsCovered(hair, 5, y));
        var brim = covered.DefaultIfEmpty(-12).Max() - face.Jump;
        foreach (var side in Sides)
            Eye(side, brim);
        using (c.At(0, IsCovered(hair, 2.4f, 8.6f) ? 2 : 0, 0))
            Mouth();
    }

    private void Skull()
    {
        c.Ball(him.Skin, new(0, -1, 0), new Vector3(12.6f, 14.4f, 12.6f));
        c.Ball(him.Skin, new(0, 6.6f, 2.4f), new Vector3(10.6f, 7.8f, 9.8f), join: 6);
        c.Ball(him.Skin, new(0, 3.4f, 13), new Vector3(2, 2, 2.8f) * him.Age, join: 2);
        foreach (var side in Sides)
        {
            c.Ball(him.Skin, new(side * 12.6f, 1.5f, -0.6f), new Vector3(1.9f, 3.9f, 2.9f) * him.Age, join: 1.2f);
            c.Ball(him.Skin, new(side * (12.9f + him.Age), 1.5f, 0.6f), new Vector3(0.8f, 2.2f, 1.6f) * him.Age, join: 0.6f,
                cut: true);
            c.Blush(him.Skin, new SKColor(228, 92, 80, 120), On(side * 7.2f, 4.4f), 5);
        }
        c.Blush(him.Skin, new SKColor(228, 92, 80, 90), new(0, 4, 15.6f), 3.4f);
    }

    private bool IsCovered(IReadOnlyList<Lump> hair, float x, float y) =>
        hair.Count > 0 && c.SkinOf(hair, new(x, y, On(x, y).Z), Vector3.UnitZ).Z > On(x, y).Z + 0.4f;

    /// <param name="brim">How far down hat or hair reach.</param>
    private void Eye(int side, float brim)
    {
        Eyeball(side, Math.Clamp(brim + 7.6f, 0, 1.6f) - 0.8f);
        var height = MathF.Max(-6.4f - face.Brows, brim + 1.2f + MathF.Abs(face.Frown) * 0.3f);
        using (c.At(0, 0, -0.4f))
            c.Bend(him.Hair.Lit(-0.22f), 0.3f + 0.45f * him.Age, 0.25f + 0.25f * him.Age, 0,
                On(side * 2.2f, height + face.Frown * 0.6f), On(side * 5, height - 0.7f),
                On(side * 8.2f, height + 0.8f - face.Frown * 0.5f));
    }

    /// <summary>A low lens that is turned with the skin, so that it stays within the outline of the head from all sides.</summary>
    private void Eyeball(int side, float y)
    {
        var (at, round) = (c.Skin(new(side * 5.4f, y, 2), Vector3.UnitZ, skull), new Vector3(3.2f, 3.6f, 1.2f));
        using var place = c.At(at.X, at.Y, at.Z - 0.5f, side * 24);
        var lids = face.Lids + him.Tired;
        if (lids >= 1)
        {
            // A shut eye is a low, soft hill, and a line of lashes at its foot.
            c.Ball(him.Skin.Lit(-0.05f), default, round);
            c.Bend(Iris, 0.42f, 0.42f, 0, [.. new[] { -3.2f, -1.7f, 0, 1.7f, 3.2f }
                .Select(x => c.Skin(new(x, 2.2f - x * x * 0.16f, -3), Vector3.UnitZ))]);
            return;
        }
        c.Ball(White, default, round);
        // Without a goal they look a little apart, so that one sees them from the side, too.
        var (right, down) = (face.Gaze.X * 1.3f + side * (0.6f - MathF.Abs(face.Gaze.X)), face.Gaze.Y + 0.2f);
        using (c.At(right, down, 1 - right * right * 0.03f, right * 8))
        {
            c.Ball(Iris, default, new Vector3(1.8f - right * right * 0.1f, 1.85f, 0.4f));
            c.Ball(Spark, new(0.7f, -0.8f, 0.4f), new Vector3(0.55f, 0.55f, 0.3f));
        }
        foreach (var (from, part) in new[] { (-1, lids), (1, face.Cheeks) })
            if (part > 0)
            {
                c.Ball(him.Skin.Lit(-0.06f), default, new Vector3(3.65f, 4.1f, 1.6f));
                using (c.At(0, from * round.Y * (1 - 2 * part), 0, roll: from < 0 ? side * face.Frown * -7 : 0))
                    c.Block(him.Skin, new(0, -from * 20, 0), new(40), 0.3f, 0.3f, cut: true);
            }
    }

    /// <summary>On the bare skin, also where hair or a hat cover it.</summary>
    private static Vector3 On(float x, float y)
    {
        var skull = 12.6f * MathF.Sqrt(MathF.Max(0, 1 - x * x / 159 - (y + 1) * (y + 1) / 207));
        var jaw = 2.4f + 9.8f * MathF.Sqrt(MathF.Max(0, 1 - x * x / 112 - (y - 6.6f) * (y - 6.6f) / 61));
        return new(x, y, MathF.Max(skull, jaw) + 0.3f);
    }

    private void Mouth()
    {
        Vector3 Lip(float x, float y) => c.Skin(new(x, y, 3), Vector3.UnitZ);
        var (smile, wide, low, askew) = face.Mouth == Kit.Mouth.Grin ? him.Smile : face.Mouth;
        if (low == 0)
        {
            var (left, right) = (8.8f - smile - him.Smirk + askew, 8.8f - smile - him.Smirk - askew);
            if (wide < 2)
                c.Ball(him.Skin.Of(him.Skin.Color.Mix(Blood, 0.5f)), Lip(0, 8.8f), new Vector3(wide + 1.1f, 1.8f, 1.1f));
            c.Bend(him.Skin.Lit(-0.5f), 0.55f, 0.55f, 0, Lip(-wide, left), Lip(-wide * 0.4f, 8.8f + askew * 0.3f),
                Lip(wide * 0.4f, 8.8f - askew * 0.3f), Lip(wide, right));
            return;
        }
        var middle = Lip(0, 9);
        // From its middle to its lower edge it follows chin or beard; a goatee only covers that edge.
        var down = low * 0.75f;
        var slope = MathF.Atan((middle.Z - Lip(0, 9 + down).Z) / down - down * Bend.Y) * 180 / MathF.PI;
        var isShaven = middle.Z < c.Skin(middle with { Z = 3 }, Vector3.UnitZ, skull).Z + 0.1f;
        using var place = c.At(middle.X, middle.Y, middle.Z - 0.5f, 0, Math.Clamp(slope, isShaven ? 16 : -5, 35), askew * -8);
        var thick = smile > 0 ? 1.6f : 2.2f;         // a round one reaches up to where the nose begins
        var (bow, corner) = (wide * 0.4f, -MathF.Max(0, smile + him.Smirk));
        if (smile <= 0)
            Lay(Throat, thick, 0.4f, $"M{-wide} 0C{-wide} {-low} {wide} {-low} {wide} 0C{wide} {low} {-wide} {low} {-wide} 0Z");
        else
        {
            var round = wide * 0.9f;
            Lay(Throat, thick, 0.4f, $"M{-wide} {corner}C{-bow} -0.6 {bow} -0.6 {wide} {corner}C{round} {low} {-round} {low} {-wide} {corner}Z");
        }
        // One row of teeth, which follows the upper lip.
        if (smile > 0 && low > 2.4f)
        {
            var (edge, end) = (wide * 0.8f, corner * 0.66f);
            Lay(Teeth, 1.9f, 0.2f, $"M{-edge} {end}C{-bow} -0.4 {bow} -0.4 {edge} {end}C{bow} 1.3 {-bow} 1.3 {-edge} {end}Z");
        }
        var tip = low * 0.62f;
        c.Ball(Tongue, new(0, tip, thick / 2 - 0.4f - tip * tip * Bend.Y), new Vector3(wide * 0.46f, low * 0.3f, 0.7f));
    }

    /// <summary>Cut out and bent over chin and cheeks.</summary>
    private void Lay(Material m, float thick, float round, FormattableString outline) =>
        c.CutBent(m, outline.ToString(CultureInfo.InvariantCulture), thick, round, Bend);
}
