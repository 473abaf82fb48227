/*
 * Builds the standard public key structure in DER and wraps it as PEM, working from the inside
 * out. Modulus and exponent become integers in one sequence, a bit string encloses that sequence,
 * and the algorithm and the bit string form the outer one. Part puts tag and length before each
 * content, so the content has to be complete before its header can be written.
 */
using System.Security.Cryptography;

namespace Kavora.Client;

/// <summary>The public key as text, as every server reads it.</summary>
public sealed partial class RSA
{
    /// <summary>Algorithm rsaEncryption without parameters.</summary>
    private static readonly byte[] Algorithm = [0x30, 0x0D, 0x06, 0x09, 0x2A, 0x86, 0x48, 0x86, 0xF7, 0x0D, 0x01, 0x01, 0x01, 0x05, 0x00];

    public string ExportPublicKeyPEM()
    {
        var key = _rsa!.ExportParameters(false);
        byte[] numbers = Part(0x30, writer =>
        {
            EncodeIntegerBigEndian(writer, key.Modulus!);
            EncodeIntegerBigEndian(writer, key.Exponent!);
        });
        byte[] bits = Part(0x03, writer =>
        {
            // A bit string begins with the number of unused bits in its last byte; whole bytes
            // leave none.
            writer.Write((byte)0);
            writer.Write(numbers);
        });
        return PemEncoding.WriteString("PUBLIC KEY", Part(0x30, writer =>
        {
            writer.Write(Algorithm);
            writer.Write(bits);
        }));
    }

    public static void EncodeLength(BinaryWriter writer, int length)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(length);
        if (length < 0x80)
        {
            writer.Write((byte)length);
            return;
        }

        // From 128 on, the first byte tells how many length bytes follow, highest first. A length
        // of 270 is 0x010E, needs two bytes and is written as 82 01 0E.
        int count = length > 0xFFFFFF ? 4 : length > 0xFFFF ? 3 : length > 0xFF ? 2 : 1;
        writer.Write((byte)(0x80 + count));
        for (int i = count - 1; i >= 0; i--)
        {
            writer.Write((byte)(length >> (8 * i)));
        }
    }

    /// <summary>Without leading zeros. <paramref name="forceUnsigned"/> adds one where the number would read as negative.</summary>
    public static void EncodeIntegerBigEndian(BinaryWriter writer, byte[] value, bool forceUnsigned = true)
    {
        var digits = value.AsSpan().TrimStart((byte)0);
        // A value of nothing but zeros has no digits left and is written as 02 01 00. A 256-byte
        // modulus whose top bit is set takes 257 bytes, or a reader would see a negative number.
        bool extraZero = digits.IsEmpty || (forceUnsigned && digits[0] >= 0x80);
        writer.Write((byte)0x02);
        EncodeLength(writer, digits.Length + (extraZero ? 1 : 0));
        if (extraZero)
        {
            writer.Write((byte)0);
        }

        writer.Write(digits);
    }

    private static byte[] Part(byte tag, Action<BinaryWriter> write)
    {
        using var content = new MemoryStream();
        write(new BinaryWriter(content));
        using var whole = new MemoryStream();
        var writer = new BinaryWriter(whole);
        writer.Write(tag);
        EncodeLength(writer, (int)content.Length);
        writer.Write(content.ToArray());
        return whole.ToArray();
    }
}
