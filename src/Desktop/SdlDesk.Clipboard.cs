/*
 * Puts a picture on the clipboard as PNG and as BMP. CopyPicture prepares both forms at once and
 * hands SDL a handle to them; SDL calls Give when a program asks for the data, and Forget when it
 * needs them no longer.
 */
using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;
using static SDL.SDL3;

namespace Kestova.Desktop;

// A picture on the clipboard. Other programs fetch it when they need it, each in the form that it knows.
sealed unsafe partial class SdlDesk
{
    sealed record Copied(byte[] Png, byte[] Bmp);

    public override bool CopyPicture(byte[] png)
    {
        // The handle keeps the record alive while only SDL knows of it; Forget frees it.
        var copied = GCHandle.Alloc(new Copied(Pinned(png), Pinned(Bmp(png))));
        return SDL_SetClipboardData(&Give, &Forget, GCHandle.ToIntPtr(copied), ["image/png", "image/bmp"]);
    }

    /// <summary>
    /// SDL reads through a bare pointer after Give has returned, so the collector must not move
    /// these bytes.
    /// </summary>
    static byte[] Pinned(byte[] bytes)
    {
        var pinned = GC.AllocateUninitializedArray<byte>(bytes.Length, pinned: true);
        bytes.CopyTo(pinned, 0);
        return pinned;
    }

    // Windows asks for this one: two headers, then the rows from the lowest up.
    static byte[] Bmp(byte[] png)
    {
        const int Headers = 14 + 40;
        // Four bytes a pixel, blue first, is the order that a BMP of 32 bits has, and its rows
        // then need no padding.
        using var bitmap = SKBitmap.Decode(png, SKBitmap.DecodeBounds(png) with { ColorType = SKColorType.Bgra8888 });
        var row = bitmap.Width * 4;
        var bmp = new byte[Headers + row * bitmap.Height];
        // Header fields that are not written stay zero, which for the compression means none.
        void Number(int at, int value) => BinaryPrimitives.WriteInt32LittleEndian(bmp.AsSpan(at), value);
        (bmp[0], bmp[1], bmp[26], bmp[28]) = ((byte)'B', (byte)'M', 1, 32);
        Number(2, bmp.Length);
        Number(10, Headers);
        Number(14, 40);
        Number(18, bitmap.Width);
        Number(22, bitmap.Height);
        // Of three rows, the top one lands at 54 + 2 * row. RowBytes may exceed row, so rows are
        // copied singly.
        for (var y = 0; y < bitmap.Height; y++) bitmap.GetPixelSpan().Slice(y * bitmap.RowBytes, row).CopyTo(bmp.AsSpan(Headers + (bitmap.Height - 1 - y) * row));
        return bmp;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static nint Give(nint copied, byte* form, nuint* size)
    {
        var picture = (Copied)GCHandle.FromIntPtr(copied).Target!;
        // Any form other than image/bmp gets the PNG.
        var bytes = Marshal.PtrToStringUTF8((nint)form) == "image/bmp" ? picture.Bmp : picture.Png;
        *size = (nuint)bytes.Length;
        return (nint)Unsafe.AsPointer(ref MemoryMarshal.GetArrayDataReference(bytes));
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Forget(nint copied) => GCHandle.FromIntPtr(copied).Free();
}
