using System.Buffers.Binary;

namespace Orvel.Game;

/// <summary>The few bytes in front of a save record that tell which layout has written it.</summary>
public static class VersioningProcessor
{
    /// <summary>The version of data without the header.</summary>
    public const int NoVersion = int.MinValue;

    private const int HeaderLength = 12;

    private static ReadOnlySpan<byte> HEADER_CODE => "ORVEL_VP"u8;

    /// <summary>Puts the header in front, unless the data has one.</summary>
    public static byte[] ToVersioningData(int version, byte[] data)
    {
        if (data.AsSpan().StartsWith(HEADER_CODE))
            return data;
        var versioned = new byte[HeaderLength + data.Length];
        HEADER_CODE.CopyTo(versioned);
        BinaryPrimitives.WriteInt32LittleEndian(versioned.AsSpan(HEADER_CODE.Length), version);
        data.CopyTo(versioned, HeaderLength);
        return versioned;
    }

    public static (int Version, byte[] Data) ToOriginData(byte[] data) => data.AsSpan().StartsWith(HEADER_CODE)
        ? (BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan(HEADER_CODE.Length)), data[HeaderLength..])
        : (NoVersion, data);
}
