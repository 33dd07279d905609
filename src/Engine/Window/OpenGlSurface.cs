/*
 * Draws on the window's own OpenGL framebuffer through Skia and shows the result by swapping
 * buffers. Prepare must run before the window is created; Open then builds the context and the
 * Skia device, or returns null so that the caller can go on without OpenGL. After that, each
 * picture is one Begin, the drawing, and one Present. The device is also shared through
 * Surfaces.Device from construction until Dispose.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Orvel.Engine;

/// <summary>Draws through OpenGL, on a graphics card or on all cores of the processor.</summary>
internal sealed unsafe class OpenGlSurface : IWindowSurface
{
    private const int Rgba8 = 0x8058;
    /// <summary>
    /// In bytes: 768 * 1,048,576 = 805,306,368, the limit for what Skia keeps in its resource
    /// cache.
    /// </summary>
    private const long TextureMemory = 768L << 20;

    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;
    private readonly GRGlInterface _interface;
    private readonly GRContext _device;
    private GRBackendRenderTarget? _target;
    private SKSurface? _surface;

    private OpenGlSurface(SDL_Window* window, SDL_GLContextState* context, GRGlInterface glInterface, GRContext device)
    {
        _window = window;
        _context = context;
        (_interface, _device) = (glInterface, device);
        _device.SetResourceCacheLimit(TextureMemory);
        // Asks that a swap wait for the display's refresh.
        SDL_GL_SetSwapInterval(1);
        Surfaces.Device = device;
    }

    /// <summary>To be called before the window is opened.</summary>
    public static void Prepare()
    {
        DriverMemory.Prepare();
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 0);
    }

    /// <summary>None where the machine has no driver that serves.</summary>
    public static OpenGlSurface? Open(SDL_Window* window)
    {
        var context = SDL_GL_CreateContext(window);
        if (context == null)
        {
            Log.Warning($"No OpenGL context: {SDL_GetError()}");
            return null;
        }
        // Skia would take a context that also offers these for one of EGL, and crash.
        var glInterface = GRGlInterface.Create(static name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
        var device = glInterface == null ? null : GRContext.CreateGl(glInterface);
        if (device != null)
            return new OpenGlSurface(window, context, glInterface!, device);
        Log.Warning("The OpenGL driver lacks what drawing needs.");
        glInterface?.Dispose();
        // The window itself is left to the caller, which still owns it.
        SDL_GL_DestroyContext(context);
        return null;
    }

    public SKSurface Begin(int width, int height)
    {
        if (_surface == null || _target!.Width != width || _target.Height != height)
        {
            Close();
            // Framebuffer 0 is the window's own; no samples and no stencil bits, in line with the
            // attributes set in Prepare.
            _target = new GRBackendRenderTarget(width, height, 0, 0, new GRGlFramebufferInfo(0, Rgba8));
            // OpenGL counts rows from the bottom, so another origin would show the picture upside
            // down.
            _surface = SKSurface.Create(_device, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
                ?? throw new InvalidOperationException("The window has no picture that can be drawn on.");
        }
        return _surface;
    }

    public void Present()
    {
        // Skia gathers drawing commands; they must reach OpenGL before the swap.
        _device.Flush();
        SDL_GL_SwapWindow(_window);
    }

    public void Dispose()
    {
        Surfaces.Device = null;
        while (FreshPages.TakeNext())
        {
        }
        LoadedPages.Clear();
        // Skia frees its objects through the context, so surface, target and device go before it.
        Close();
        _device.Dispose();
        _interface.Dispose();
        SDL_GL_DestroyContext(_context);
    }

    private void Close()
    {
        _surface?.Dispose();
        _target?.Dispose();
    }
}
