using System.Security.Cryptography;
using System.Text;

namespace Orvel_Kestrin;

/// <summary>Where downloaded scenes lie in the save folder. Each has a folder of its own, so that it can go without the others.</summary>
public static class AddressableBundleName
{
    public const string CacheFolder = "Content";

    private const int Length = 32;

    /// <summary>The folder of a scene: 32 hexadecimal digits.</summary>
    public static string BundleName(string scene) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(scene)))[..Length];

    public static string PathOf(string scene) => $"{CacheFolder}/{BundleName(scene)}/scene.bundle";
}
