using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace BrindleCove.Game.Toys.LighthouseQuilt;

/// <summary>A patch of cloth. It waits in the sewing box, follows the hand, and sews itself on where it fits.</summary>
public sealed class Piece : Component, IPressHandler, IHoldHandler, IHoverHandler
{
    internal const float FadeSeconds = 0.3f;

    private const int StitchCount = 6;

    private const float LiftSeconds = 0.07f, LandSeconds = 0.08f, ReturnSeconds = 0.22f, StitchSeconds = 0.05f, Hovering = 0.4f;

    private static readonly Vector2 shadowAway = new(5, -9);

    private readonly List<Image> stitches = [];
    private TileRegion region = null!;
    private PieceText text = null!;
    private Patch shadow = null!;
    private Group whole = null!;
    private Vector2 grip, home, shadowHome;
    private float rise, homeScale;

    /// <summary>Its number in the level, from 0.</summary>
    public int id { get; private set; }

    public bool isExtra => text.IsExtra;

    /// <summary>Where its first cell belongs.</summary>
    public HexCell center => text.Cells[0];

    /// <summary>The cell under its first one, while it is sewn on.</summary>
    [Runtime] public HexCell? boardPosition { get; internal set; }

    /// <summary>What it covers in the finished quilt.</summary>
    internal IReadOnlyList<HexCell> Cells => text.Cells;

    /// <summary>One of its cells, if the first one lay on a place.</summary>
    internal HexCell CellAt(int cell, HexCell place) => text.Cells[cell].Moved(center, place);

    internal void Make(TileRegion board, int number, PieceText piece, Vector2 inBox, float scaleInBox)
    {
        (region, id, text, home, homeScale) = (board, number, piece, inBox, scaleInBox);
        whole = Object.Add<Group>();
        shadow = Object.Put<Patch>("shadow");
        var cloth = Object.Put<Patch>("cloth");
        (shadow.Kind, cloth.Kind, cloth.Cloth) = (PatchKind.Shadow, PatchKind.Cloth, region.ClothOf(id));
        foreach (var patch in new[] { shadow, cloth })
            patch.Lay(text.Cells, center.Middle, region.Side);
        shadowHome = shadow.Object.AddBox().Offset;
        foreach (var cell in text.Cells)
        {
            var (place, size) = ((cell.Middle - center.Middle) * region.Side, 1.9f * region.Side);
            var skin = Object.Put<Image>("cell").At(Side.Middle, place.X, place.Y, size, size);
            (skin.Opacity, skin.IsRound) = (0, true);
        }
        MakeStitches();
        LieInBox();
    }

    public void PointerEntered(PointerEvent pointer)
    {
        if (!region.canPlay)
            return;
        Host.Pointer.Look = PointerLook.Hand;
        RiseTo(Hovering);
    }

    public void PointerLeft(PointerEvent pointer)
    {
        if (region.InHand == this)
            return;     // a quick hand is a frame ahead
        Host.Pointer.Look = PointerLook.Arrow;
        RiseTo(0);
    }

    public void Pressed(PointerEvent pointer)
    {
        if (!region.canPlay)
            return;
        Object.KillTweens();
        StopRoutines();
        Object.LocalAngle = 0;
        stitches.ForEach(stitch => stitch.Object.Hide());
        Object.MoveToFront();
        grip = Object.WorldToLocal(pointer.World);
        Host.Pointer.Look = PointerLook.Grip;
        Object.ScaleTo(1, LiftSeconds);
        RiseTo(1);
        region.Take(this);
    }

    public void Held(PointerEvent pointer)
    {
        if (region.InHand != this)
            return;
        Object.LocalPosition = region.Object.WorldToLocal(pointer.World) - grip * Object.LocalScale;
        region.Follow();
    }

    public void Released(PointerEvent pointer)
    {
        if (region.InHand != this)
            return;
        Held(pointer);
        region.Drop();
        Host.Pointer.Look = boardPosition is null ? PointerLook.Arrow : PointerLook.Hand;
    }

    /// <summary>Flies back into the sewing box.</summary>
    internal void MoveToBottom()
    {
        StopRoutines();
        stitches.ForEach(stitch => stitch.Object.Hide());
        Object.KillTweens();
        Object.MoveLocalTo(home, ReturnSeconds).With(Ease.OutQuad);
        Object.ScaleTo(homeScale, ReturnSeconds);
        RiseTo(0);
    }

    /// <summary>Sinks onto its place on the board, and is sewn on there.</summary>
    internal void MoveToBoard()
    {
        Object.MoveLocalTo(region.PlaceOf(boardPosition!.Value), LandSeconds).With(Ease.OutQuad);
        RiseTo(0);
        Run(Sew());
    }

    /// <summary>Lies sewn on from the beginning.</summary>
    internal void LieOnBoard()
    {
        (Object.LocalPosition, Object.LocalScale) = (region.PlaceOf(boardPosition!.Value), Vector2.One);
        stitches.ForEach(stitch => stitch.Object.Show());
        Rise(0);
    }

    internal void LieInBox()
    {
        (Object.LocalPosition, Object.LocalScale) = (home, new(homeScale));
        Rise(0);
    }

    /// <summary>Lifts itself off its place together with the others.</summary>
    /// <param name="height">0 to 1.</param>
    internal void Breathe(float height)
    {
        var growth = 1 + 0.045f * height;
        (Object.LocalPosition, Object.LocalScale) = (region.PlaceOf(boardPosition!.Value) * growth, new(growth));
        Rise(height);
    }

    internal void FadeAway(float after) => whole.FadeTo(0, FadeSeconds).After(after);

    /// <summary>Looks out of the box, as if it wanted to be taken.</summary>
    internal void Beckon()
    {
        RiseTo(1);
        Object.Sequence().Next(Object.TurnTo(9, 0.18f)).Along(Object.MoveLocalTo(home + new Vector2(-26, 12), 0.18f)).Wait(0.16f)
            .Next(Object.TurnTo(0, 0.22f)).Along(Object.MoveLocalTo(home, 0.22f)).Call(() => RiseTo(0));
    }

    private IEnumerator<Wait> Sew()
    {
        yield return Wait.Seconds(LandSeconds);
        foreach (var stitch in stitches)
        {
            stitch.Object.Show();
            stitch.Object.PunchScale(0.8f, 0.12f, 1);
            yield return Wait.Seconds(StitchSeconds);
        }
    }

    /// <summary>Over the edge, evenly around the patch.</summary>
    private void MakeStitches()
    {
        var edge = new HexShape(text.Cells).Outline[0];
        for (var i = 0; i < StitchCount; i++)
        {
            var side = i * edge.Count / StitchCount;
            var (from, to) = (edge[side], edge[(side + 1) % edge.Count]);
            var place = ((from + to) / 2 - center.Middle) * region.Side;
            var stitch = Object.Put<Image>("stitch").At(Side.Middle, place.X, place.Y, 0.24f * region.Side, 0.5f * region.Side);
            (stitch.Picture, stitch.TakesHits) = (region.Stitch, false);
            stitch.Object.LocalAngle = MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI - 14;
            stitch.Object.Hide();
            stitches.Add(stitch);
        }
    }

    private void RiseTo(float height) => this.Change(rise, height, 0.08f, Rise);

    private void Rise(float height)
    {
        rise = height;
        shadow.Object.LocalScale = new(1 + 0.02f * height);
        shadow.Opacity = 0.75f - 0.15f * height;
        shadow.Object.AddBox().Offset = shadowHome + shadowAway * (0.35f + 1.6f * height);
    }
}
