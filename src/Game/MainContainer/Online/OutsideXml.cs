using System.Xml;
using System.Xml.Linq;

namespace Orvel_Kestrin;

/// <summary>Small lists that come as XML. They are read between two frames, so nobody may send what takes long.</summary>
internal static class OutsideXml
{
    private const int Longest = 100_000, Deepest = 10;

    private static readonly XmlReaderSettings settings = new() { DtdProcessing = DtdProcessing.Prohibit };

    /// <summary>The outermost element; null for a text that is no such list.</summary>
    public static XElement? Read(string text)
    {
        if (text.Length > Longest)
            return null;
        try
        {
            // The time to build a tree grows with the square of its depth.
            using (var glance = Open(text))
            {
                while (glance.Read())
                {
                    if (glance.Depth > Deepest)
                        return null;
                }
            }
            using var reader = Open(text);
            return XElement.Load(reader);
        }
        catch (XmlException)
        {
            return null;
        }
    }

    private static XmlReader Open(string text) => XmlReader.Create(new StringReader(text.Trim()), settings);
}
