using System.Runtime.InteropServices;
using HarfBuzzSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Cuts a font down to the characters that are used. The shaping library can do it, but its .NET package doesn't show it.</summary>
internal static class FontSubset
{
    private const string Library = "libHarfBuzzSharp";

    // The numbers of the shaping library and of OpenType. Without this name each weight would be a family of its own.
    private const int NameSet = 4;
    private const uint TypographicFamily = 16;

    public static byte[] Make(string fontFile, IEnumerable<int> characters)
    {
        using var data = Blob.FromFile(fontFile);
        using var face = new Face(data, 0);
        var input = CreateInput();
        var subset = nint.Zero;
        try
        {
            var wanted = UnicodeSet(input);
            foreach (var character in characters)
                Add(wanted, (uint)character);
            Add(Set(input, NameSet), TypographicFamily);
            subset = Subset(face.Handle, input);
            return subset != 0 ? Bytes(subset) : throw new InvalidDataException($"{fontFile} can't be cut down to the characters of the game.");
        }
        finally
        {
            DestroyFace(subset);
            DestroyInput(input);
        }
    }

    private static byte[] Bytes(nint face)
    {
        var blob = ReferenceBlob(face);
        var bytes = new byte[BlobLength(blob)];
        Marshal.Copy(BlobData(blob, 0), bytes, 0, bytes.Length);
        DestroyBlob(blob);
        return bytes;
    }

    [DllImport(Library, EntryPoint = "hb_subset_input_create_or_fail")] private static extern nint CreateInput();
    [DllImport(Library, EntryPoint = "hb_subset_input_unicode_set")] private static extern nint UnicodeSet(nint input);
    [DllImport(Library, EntryPoint = "hb_subset_input_set")] private static extern nint Set(nint input, int kind);
    [DllImport(Library, EntryPoint = "hb_set_add")] private static extern void Add(nint set, uint character);
    [DllImport(Library, EntryPoint = "hb_subset_or_fail")] private static extern nint Subset(nint face, nint input);
    [DllImport(Library, EntryPoint = "hb_subset_input_destroy")] private static extern void DestroyInput(nint input);
    [DllImport(Library, EntryPoint = "hb_face_reference_blob")] private static extern nint ReferenceBlob(nint face);
    [DllImport(Library, EntryPoint = "hb_face_destroy")] private static extern void DestroyFace(nint face);
    [DllImport(Library, EntryPoint = "hb_blob_get_length")] private static extern uint BlobLength(nint blob);
    [DllImport(Library, EntryPoint = "hb_blob_get_data")] private static extern nint BlobData(nint blob, nint length);
    [DllImport(Library, EntryPoint = "hb_blob_destroy")] private static extern void DestroyBlob(nint blob);
}
