using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace BrindleCove.Game.Toys.LighthouseQuilt;

/// <summary>The blanket with its chalk hexagons, the sewing box beside it, and what is laid from one onto the other.</summary>
public sealed class TileRegion : Component
{
    /// <summary>Room for the hexagons, and in the sewing box.</summary>
    public static readonly Vector2 BoardSize = new(840, 780), BoxSize = new(380, 740);

    private const float LargestSide = 84, SmallerInBox = 0.75f;

    /// <summary>How far from its place a patch may be let go, in sides of a hexagon.</summary>
    private const float Reach = 0.95f;

    private readonly Dictionary<HexCell, Piece?> slots = [];
    private readonly Dictionary<Piece, SceneObject> hintPieces = [];
    private SceneObject chalk = null!, cloth = null!, marker = null!;
    private Patch light = null!;
    private Vector2 middle;
    private HexCell? match;

    public MainController? mainController;

    /// <summary>The middle of the sewing box, from that of the board.</summary>
    public Vector2 BoxPlace;

    /// <summary>The cloths, one for each patch of a level.</summary>
    public List<Picture> tileSprites = [];

    /// <summary>One stitch, and the button that stands for a place without cloth.</summary>
    public Picture? Stitch, Button;

    /// <summary>Of a hexagon, in this level.</summary>
    [Runtime] public float Side { get; private set; }

    [Runtime] public List<Piece> pieces { get; } = [];

    /// <summary>Patches can be taken.</summary>
    [Runtime] public bool canPlay { get; set; }

    [Runtime] internal Piece? InHand { get; private set; }

    private IEnumerable<Piece> Sewn => pieces.Where(piece => piece.boardPosition is not null);

    private bool IsCovered => slots.Values.All(piece => piece is not null);

    /// <summary>The largest hexagons with which a shape has room.</summary>
    /// <param name="size">In sides of a hexagon.</param>
    public static float SideIn(Vector2 size, Vector2 room) => MathF.Min(room.X / size.X, room.Y / size.Y);

    protected override void Created()
    {
        chalk = Object.AddChild("chalk").Sized(0, 0);
        marker = Object.AddChild("marker").Sized(0, 0);
        marker.Add<Group>();
        light = marker.Put<Patch>("light");
        light.Kind = PatchKind.Light;
        marker.Hide();
        cloth = Object.AddChild("cloth").Sized(0, 0);
    }

    /// <summary>Lays out a level, with what was already sewn on.</summary>
    public void Load(GameLevel level, LevelPrefs levelPrefs)
    {
        Clear();
        HexCell[] all = [.. level.Slots, .. level.Buttons];
        var board = new HexShape(all);
        Side = MathF.Min(LargestSide, SideIn(board.Size, BoardSize));
        middle = (board.Min + board.Max) / 2;
        var chalked = chalk.Put<Patch>("cells");
        chalked.Kind = PatchKind.Chalk;
        chalked.Lay(level.Slots, middle, Side);
        foreach (var cell in level.Buttons)
        {
            var place = PlaceOf(cell);
            var button = chalk.Put<Image>("button").At(Interface.Side.Middle, place.X, place.Y, 1.3f * Side, 1.3f * Side);
            (button.Picture, button.TakesHits) = (Button, false);
        }
        level.Slots.ForEach(cell => slots.Add(cell, null));
        LayOut(level.Pieces);
        Restore(levelPrefs);
        canPlay = true;
    }

    /// <summary>Everything goes back into the box.</summary>
    public void Replay()
    {
        foreach (var piece in pieces.Where(piece => piece.boardPosition is not null))
        {
            Uncover(piece);
            piece.MoveToBottom();
        }
    }

    public LevelPrefs GetPrefs() => new()
    {
        piecesPrefs = [.. Sewn.Select(piece => new PiecePrefs { id = piece.id, boardPosition = $"{piece.boardPosition}" })],
    };

    /// <summary>From the middle of the board.</summary>
    public Vector2 PlaceOf(HexCell cell) => (cell.Middle - middle) * Side;

    internal Picture ClothOf(int piece) => tileSprites[(piece + mainController!.FirstCloth) % tileSprites.Count];

    // ---- the hand

    internal void Take(Piece piece)
    {
        InHand = piece;
        Uncover(piece);
        HideMarker();
        light.Lay(piece.Cells, piece.center.Middle, Side);
        mainController!.Taken();
    }

    /// <summary>Shows where the patch in the hand would come to lie.</summary>
    internal void Follow()
    {
        var found = CheckMatch(InHand!);
        if (found == match)
            return;
        match = found;
        marker.SelfShown = found is not null;
        if (found is { } place)
            marker.LocalPosition = PlaceOf(place);
    }

    internal void Drop()
    {
        var (piece, place) = (InHand!, match);
        (InHand, match) = (null, null);
        marker.Hide();
        if (place is { } cell)
            Cover(piece, cell);
        if (place is null)
            piece.MoveToBottom();
        else
            piece.MoveToBoard();
        mainController!.Dropped(place is not null, IsCovered);
    }

    /// <summary>The nearest place where a patch fits, if it is near enough.</summary>
    private HexCell? CheckMatch(Piece piece)
    {
        var (nearest, best) = (Reach * Side, default(HexCell?));
        foreach (var cell in slots.Keys)
        {
            var way = Vector2.Distance(PlaceOf(cell), piece.Object.LocalPosition);
            if (way < nearest && Fits(piece, cell))
                (nearest, best) = (way, cell);
        }
        return best;
    }

    private bool Fits(Piece piece, HexCell place)
    {
        for (var cell = 0; cell < piece.Cells.Count; cell++)
            if (!slots.TryGetValue(piece.CellAt(cell, place), out var other) || other is not null)
                return false;
        return true;
    }

    private void Cover(Piece piece, HexCell place)
    {
        piece.boardPosition = place;
        for (var cell = 0; cell < piece.Cells.Count; cell++)
            slots[piece.CellAt(cell, place)] = piece;
        ShowHints();
    }

    private void Uncover(Piece piece)
    {
        if (piece.boardPosition is { } place)
            for (var cell = 0; cell < piece.Cells.Count; cell++)
                slots[piece.CellAt(cell, place)] = null;
        piece.boardPosition = null;
        ShowHints();
    }

    /// <summary>Sews everything on where it belongs, up to the last ones.</summary>
    public void LayAll(int but = 0)
    {
        foreach (var piece in pieces.Where(piece => !piece.isExtra && piece.boardPosition is null).SkipLast(but).ToList())
        {
            Cover(piece, piece.center);
            piece.LieOnBoard();
        }
    }

    // ---- hints

    /// <summary>The patch that a hint would help with: one that lies wrong, or else the next one in the box.</summary>
    public Piece? NextHint() =>
        pieces.Find(piece => CanBeHinted(piece) && piece.boardPosition is { } place && place != piece.center)
        ?? pieces.Find(piece => CanBeHinted(piece) && piece.boardPosition is null);

    /// <summary>Shows a patch as a ghost in its place.</summary>
    public void ShowHint(Piece piece)
    {
        var ghost = cloth.AddChild("hint").Sized(0, 0);
        var group = ghost.Add<Group>();
        var (patch, rim) = (ghost.Put<Patch>("cloth"), ghost.Put<Patch>("rim"));
        (patch.Kind, patch.Cloth, rim.Kind) = (PatchKind.Cloth, ClothOf(piece.id), PatchKind.Light);
        patch.Lay(piece.Cells, piece.center.Middle, Side);
        rim.Lay(piece.Cells, piece.center.Middle, Side);
        ghost.LocalPosition = PlaceOf(piece.center);
        ghost.LocalScale = new(2.4f);
        ghost.ScaleTo(1, 0.3f);
        group.Opacity = 0.2f;
        ghost.Sequence().Next(group.FadeTo(0.65f, 0.6f)).Next(group.FadeTo(0.2f, 0.6f)).Repeat();
        hintPieces.Add(piece, ghost);
    }

    private bool CanBeHinted(Piece piece) => !piece.isExtra && !hintPieces.ContainsKey(piece) && piece != InHand;

    /// <summary>A ghost is gone while its patch lies there.</summary>
    private void ShowHints()
    {
        foreach (var (piece, ghost) in hintPieces)
            ghost.SelfShown = piece.boardPosition != piece.center;
    }

    // ---- the whole quilt

    /// <summary>The first patch in the box shows where it wants to go.</summary>
    internal void Beckon()
    {
        if (pieces.Find(piece => !piece.isExtra && piece.boardPosition is null) is not { } piece)
            return;
        piece.Beckon();
        light.Lay(piece.Cells, piece.center.Middle, Side);
        marker.LocalPosition = PlaceOf(piece.center);
        marker.Show();
        var group = marker.Get<Group>()!;
        group.Opacity = 0;
        marker.Sequence().Next(group.FadeTo(0.9f, 0.3f)).Wait(0.2f).Next(group.FadeTo(0, 0.5f));
    }

    /// <summary>The quilt lifts once like a breath.</summary>
    internal void Breathe(float seconds)
    {
        foreach (var ghost in hintPieces.Values)
            ghost.Hide();
        if (!Pace.IsCalm(Host))
            this.Change(0, MathF.PI, seconds, angle =>
            {
                foreach (var piece in Sewn)
                    piece.Breathe(MathF.Sin(angle));
            }).With(Ease.InOutQuad);
    }

    /// <summary>The cloth goes, patch by patch.</summary>
    /// <returns>Seconds until all is gone.</returns>
    internal float FadeAway()
    {
        const float apart = 0.06f;
        foreach (var (i, piece) in Sewn.OrderByDescending(piece => piece.boardPosition!.Value.Column + piece.boardPosition.Value.Row).Index())
            piece.FadeAway(apart * i);
        return apart * pieces.Count + Piece.FadeSeconds;
    }

    // ---- a level

    private void Clear()
    {
        chalk.DestroyChildren();
        cloth.DestroyChildren();
        pieces.Clear();
        slots.Clear();
        hintPieces.Clear();
        (InHand, match) = (null, null);
        HideMarker();
    }

    private void HideMarker()
    {
        marker.KillTweens();
        marker.Get<Group>()!.Opacity = 1;
        marker.Hide();
    }

    private void LayOut(IReadOnlyList<PieceText> texts)
    {
        var box = new HexShape(texts.SelectMany(text => text.Cells.Select(cell => cell.Moved(text.Cells[0], text.Tray))));
        var side = MathF.Min(SmallerInBox * Side, SideIn(box.Size, BoxSize));
        for (var i = 0; i < texts.Count; i++)
        {
            var place = BoxPlace + (texts[i].Tray.Middle - (box.Min + box.Max) / 2) * side;
            var hollow = chalk.AddChild("hollow").Sized(0, 0);
            hollow.LocalPosition = place;
            var dent = hollow.Put<Patch>("dent");
            dent.Kind = PatchKind.Hollow;
            dent.Lay(texts[i].Cells, texts[i].Cells[0].Middle, side);
            var piece = cloth.AddChild($"piece {i}").Sized(0, 0).Add<Piece>();
            piece.Make(this, i, texts[i], place, side / Side);
            pieces.Add(piece);
        }
    }

    /// <summary>An arrangement that doesn't fit, or one that is complete, is worth nothing: all begins in the box.</summary>
    private void Restore(LevelPrefs levelPrefs)
    {
        foreach (var pref in levelPrefs.piecesPrefs)
            if (pieces.ElementAtOrDefault(pref.id) is { boardPosition: null } piece && HexCell.Read(pref.boardPosition) is var place && Fits(piece, place))
                Cover(piece, place);
        if (IsCovered)
            pieces.ForEach(Uncover);
        foreach (var piece in Sewn)
            piece.LieOnBoard();
    }
}
